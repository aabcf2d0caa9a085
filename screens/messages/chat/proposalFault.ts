import type { ChatClass } from '@/api/records'
import type { TextKey } from '@/app/i18n'
import { slotFault, type Slot } from '@/app/rules/slot'

/** What keeps a private lesson from being offered. One may begin when another ends, but not end when another begins. */
export function proposalFault(slot: Slot, booked: ChatClass['list_register_date_time'] = []): TextKey | undefined {
  const [start, end] = [slot.from, slot.to].map(time => `${slot.day} ${time}:00`)
  const clashes = booked.some(({ start_time, end_time }) => start < end_time && end >= start_time)
  return slotFault(slot, { toTheMinute: true }) ?? (clashes ? 'this_time_is_register_by_student' : undefined)
}
