import { useEffect, useEffectEvent } from 'react'
import type { FavouriteFilter, FavouriteSort, SearchRequest } from '@/api/records'

/** What the home page and the option screens hand to the lists that they belong to. */
type Events = {
  AutoSearch: SearchRequest
  CategorySearch: SearchRequest
  AdvanceSearch: SearchRequest
  FilterSearch: SearchRequest
  SortSearch: SearchRequest
  FilterFavourite: FavouriteFilter
  SortFavourite: FavouriteSort
}
type Hear = <Name extends keyof Events>(name: Name, record: Events[Name]) => void

const listeners = new Set<Hear>()

/** Every screen that listens has acted when this returns. */
export const emit: Hear = (name, record) => [...listeners].forEach(hear => hear(name, record))

/** Listens from the screen's mount to its unmount, also while other screens lie above it. */
export function useSearchEvents(handlers: { [Name in keyof Events]?: (record: Events[Name]) => void }) {
  const hear = useEffectEvent<Hear>((name, record) => handlers[name]?.(record))
  useEffect(() => {
    const listener: Hear = (name, record) => hear(name, record)
    listeners.add(listener)
    return () => void listeners.delete(listener)
  }, [])
}
