import type { TextKey } from '../i18n'
import { timeNow } from './moments'

/** A proposed time: the day as "YYYY-MM-DD", its start and end as "HH:mm", each empty until it is chosen. */
export type Slot = { day: string; from: string; to: string }
export const emptySlot: Slot = { day: '', from: '', to: '' }

/** As a message names it. */
export const momentsOf = ({ day, from, to }: Slot) => ({ start_time: `${day} ${from}:00`, end_time: `${day} ${to}:00` })

/** What keeps a proposal from going out, as the text to show. Today's earlier hours count as past only on request. */
export function slotFault({ day, from, to }: Slot, { toTheMinute = false } = {}): TextKey | undefined {
  const [today, now] = timeNow().split(' ')
  const isPast = day < today || (toTheMinute && day === today && from < now)
  if (!day) return 'please_choose_date'
  if (isPast) return 'please_select_future_date'
  if (!from) return 'please_choose_time_from'
  if (!to) return 'please_choose_time_to'
  if (from > to) return 'please_select_time_to_greater_than_from'
}
