import { useSyncExternalStore } from 'react'
import { timeNow } from '@/app/rules/moments'

const lookers = new Set<() => void>()
let minute = timeNow()
let ticking: ReturnType<typeof setInterval>

function tick() {
  if (timeNow() === minute) return
  minute = timeNow()
  lookers.forEach(look => look())
}
/** One clock ticks for all who look, and none when nobody does. */
function follow(look: () => void) {
  if (!lookers.size) ticking = setInterval(tick, 1000)
  lookers.add(look)
  return () => {
    lookers.delete(look)
    if (!lookers.size) clearInterval(ticking)
  }
}

type Told = string | number | boolean | null | undefined
const itself = (now: string): Told => now

/**
 * The time that `timeNow` tells, or what follows from it: `useClock(now => isToCome(lesson, now))` draws again only when the
 * lesson begins. What is drawn goes by this clock: nothing else draws a page again that stays open while a lesson begins, or
 * over night.
 */
export function useClock(): string
export function useClock<Answer extends Told>(tell: (now: string) => Answer): Answer
export function useClock(tell = itself) {
  return useSyncExternalStore(follow, () => tell(timeNow()))
}

/** The day, as "YYYY-MM-DD". */
export const useToday = () => useClock(now => now.slice(0, 10))
