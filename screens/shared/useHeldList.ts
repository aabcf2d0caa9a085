import { useState } from 'react'
import { useOutcomes } from '@/state/useOutcomes'

/**
 * A list that the store keeps, as a page may draw it: one that is empty counts only once the server has answered, so
 * that nobody reads "No record" before that, or after a failure.
 */
export function useHeldList<Row>(held: readonly Row[], { types }: { types: { SUCCESS: string } }) {
  const [isAnswered, setAnswered] = useState(false)
  useOutcomes(({ type }) => type === types.SUCCESS && setAnswered(true))
  return held.length || isAnswered ? held : undefined
}
