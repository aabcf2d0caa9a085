import { useSyncExternalStore } from 'react'
import { timeNow } from '@/app/rules/moments'

const lookers = new Set<() => void>()
let ticking: ReturnType<typeof setInterval>

/** One clock ticks for all who look, and none when nobody does. */
function follow(look: () => void) {
  if (!lookers.size) ticking = setInterval(() => lookers.forEach(look => look()), 1000)
  lookers.add(look)
  return () => {
    lookers.delete(look)
    if (!lookers.size) clearInterval(ticking)
  }
}

/**
 * The time that `timeNow` tells. What is drawn goes by this clock: nothing else draws a page again that stays open while a
 * lesson begins, or over night.
 */
export const useClock = () => useSyncExternalStore(follow, timeNow)

const today = () => timeNow().slice(0, 10)
/** The day alone, as "YYYY-MM-DD": whoever looks is drawn again at midnight only. */
export const useToday = () => useSyncExternalStore(follow, today)
