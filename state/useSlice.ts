import { useSyncExternalStore } from 'react'
import { useStore } from 'react-redux'
import type { RootState } from './slices'

/** Keeps in mind which fields of a record one drawing reads, and holds on to that record until one of them changes. */
function watch<Held extends object>(newest: () => Held) {
  const read = new Set<keyof Held>()
  let held = newest()
  return {
    current() {
      const next = newest()
      if ([...read].some(field => next[field] !== held[field])) held = next
      return held
    },
    observed: (record: Held) =>
      new Proxy(record, {
        get(fields, field) {
          read.add(field as keyof Held)
          return fields[field as keyof Held]
        },
      }),
  }
}

/**
 * One slice of the store. The component redraws when a field changes that its drawing has read, and for no other: take
 * out what you need at once, since a handler that reads later may find an old value.
 */
export function useSlice<Name extends keyof RootState>(name: Name): RootState[Name] {
  'use no memo' // each drawing reads anew
  const { getState, subscribe } = useStore<RootState>()
  const { current, observed } = watch(() => getState()[name])
  return observed(useSyncExternalStore(subscribe, current))
}
