import { useState } from 'react'

/** A value that the user changes; it stands until the screen or the form hands in another one. */
export function useOwnValue<Value>(given: Value) {
  const [seen, setSeen] = useState(given)
  const [own, setOwn] = useState(given)
  if (given === seen) return [own, setOwn] as const
  setSeen(given)
  setOwn(given)
  return [given, setOwn] as const
}
