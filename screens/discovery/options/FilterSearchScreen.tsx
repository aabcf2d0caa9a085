import type { StaticScreenProps } from '@react-navigation/native'
import type { SearchRequest } from '@/api/records'
import { useSlice } from '@/state/useSlice'
import { FilterForm } from './FilterForm'
import { useHandBack } from './useHandBack'

/** Narrows the search that it was opened from; the order of its results is not kept. */
export function FilterSearchScreen({ route }: StaticScreenProps<{ searchRequest: SearchRequest }>) {
  const handBack = useHandBack()
  const saved = useSlice('saveValueSearch').request
  return (
    <FilterForm
      saved={saved || {}}
      onDone={filter => handBack.search('FilterSearch', { ...route.params.searchRequest, ...filter })}
    />
  )
}
