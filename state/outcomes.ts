import type { Middleware, UnknownAction } from 'redux'

type Listener = (action: UnknownAction) => void
const listeners = new Set<Listener>()

/** Tells the listeners of each action after the reducers have seen it. */
export const outcomes: Middleware = () => next => action => {
  const result = next(action)
  for (const listener of [...listeners]) listener(action as UnknownAction)
  return result
}

export function listen(listener: Listener) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}
