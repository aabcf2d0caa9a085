import { useEffect, useEffectEvent } from 'react'
import type { UnknownAction } from 'redux'
import { listen } from './outcomes'

/** Calls `follow` after each action, whoever caused it, for as long as the component stands. */
export function useOutcomes(follow: (action: UnknownAction) => unknown) {
  const newest = useEffectEvent(follow)
  useEffect(() => listen(action => newest(action)), [])
}
