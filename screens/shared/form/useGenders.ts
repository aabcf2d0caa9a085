import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useSlice } from '@/state/useSlice'
import { getGender } from '@/tasks'

/** The choices for a gender, and the name of a record's. Only a page that lets the user choose tells a failure. */
export function useGenders(failure = (_cause: string) => {}) {
  const { answer: genders = [], loading } = useAnswer(getGender, {}, { failure, held: useSlice('getGender').genders })
  const nameOf = (code?: string | number) => genders.find(({ id }) => id === Number(code))?.label
  return { genders, loading, nameOf }
}
