import { useEffect, useEffectEvent } from 'react'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { getGender } from '@/tasks'

/** The choices for a gender, and the name of a record's. Only a page that lets the user choose tells a failure. */
export function useGenders(failure?: (cause: string) => void) {
  const { genders, loading } = useSlice('getGender')
  const [ask] = useRequest(getGender, { failure })
  const load = useEffectEvent(() => ask())
  useEffect(() => load(), [])
  const nameOf = (code?: string | number) => genders.find(({ id }) => id === Number(code))?.label
  return { genders, loading, nameOf }
}
