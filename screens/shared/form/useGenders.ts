import { isSameId } from '@/app/constants/utils'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useSlice } from '@/state/useSlice'
import { getGender } from '@/tasks'

/** The choices for a gender, and the name of a record's. A page that lets nobody choose is `quiet` about a failure. */
export function useGenders({ quiet = false } = {}) {
  const { answer: genders = [], loading } = useAnswer(getGender, {}, { quiet, held: useSlice('getGender').genders })
  const nameOf = (code?: string | number) => genders.find(({ id }) => isSameId(id, code))?.label
  return { genders, loading, nameOf }
}
