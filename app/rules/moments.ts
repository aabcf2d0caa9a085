import dayjs from 'dayjs'
import { words } from '../constants/utils'

/** Ahead of UTC, all year. */
const HONG_KONG = 8 * 3_600_000

/**
 * The time in Hong Kong to the minute, as "YYYY-MM-DD HH:mm". Lessons go by it, also while the phone is on a journey. It is
 * for presses: what is drawn goes by `useClock`.
 */
export const timeNow = () => new Date(Date.now() + HONG_KONG).toISOString().slice(0, 16).replace('T', ' ')

/** What can't be read isn't known to be over. */
function isPast(moment: string | undefined, now: string) {
  const at = dayjs(moment || null)
  return at.isValid() && !at.isAfter(now, 'minute')
}

/** When a lesson begins; the time may have its date before it. */
export type Start = { start_date?: string; start_time?: string }
/** Nobody joins, pays for or calls off a lesson that has begun. One without a time may come until its day is over. */
export const isToCome = ({ start_date, start_time }: Start, now: string) =>
  !isPast(words(start_date, start_time || '23:59'), now)
/** A lesson that runs can still be taken where its tutor offers it, and be given up by whoever is late. */
export const isOver = ({ end_time }: { end_time?: string }, now: string) => isPast(end_time, now)

/** When something is or was, in any form; without a readable moment there is nothing to show. */
export function momentText(moment: string | null | undefined, form: string) {
  const at = dayjs(moment || null)
  return at.isValid() ? at.format(form) : ''
}

/** Statements are known by their day, which reads the same in both languages. */
export const statementDay = (date: string) => momentText(date, 'DD MMM YYYY')
