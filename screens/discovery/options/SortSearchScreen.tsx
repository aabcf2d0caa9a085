import type { StaticScreenProps } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import type { SearchRequest } from '@/api/records'
import { initSaveValueSearch } from '@/state/slices/local'
import { useSlice } from '@/state/useSlice'
import { findPhone } from '../shared/position'
import { SortForm } from './SortForm'
import { useHandBack } from './useHandBack'

/** Orders the results of the last search; how they were filtered stays. */
export function SortSearchScreen({ route }: StaticScreenProps<{ searchRequest: SearchRequest }>) {
  const { type } = route.params.searchRequest
  const dispatch = useDispatch()
  const handBack = useHandBack()
  const saved = useSlice('saveValueSearch').request

  const begin = useEffectEvent(() => {
    void findPhone()
    if (saved && saved.type !== type) dispatch(initSaveValueSearch())
  })
  useEffect(() => begin(), [])

  return (
    <SortForm
      saved={saved || {}}
      rating="teacher_review_max_to_min"
      ratingFirst
      onDone={sort => handBack.search('SortSearch', { ...saved, ...sort, type })}
    />
  )
}
