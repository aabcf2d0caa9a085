import type { ChatClass, ChatMessage } from '@/api/records'
import type { TextKey } from '@/app/i18n'
import { isToCome, timeNow } from '@/app/rules/moments'
import { slotFault, type Slot } from '@/app/rules/slot'

type Booked = ChatClass['list_register_date_time']

/** What keeps a private lesson from being offered. One may begin when another ends, but not end when another begins. */
export function proposalFault(slot: Slot, booked: Booked = []): TextKey | undefined {
  const [start, end] = [slot.from, slot.to].map(time => `${slot.day} ${time}:00`)
  const clashes = booked.some(({ start_time, end_time }) => start < end_time && end >= start_time)
  return slotFault(slot, { toTheMinute: true }) ?? (clashes ? 'this_time_is_register_by_student' : undefined)
}

/** What keeps an offered time from being taken. */
export function offerFault(
  { start_time = '', end_time = '' }: Partial<ChatMessage>,
  booked: Booked = [],
): TextKey | undefined {
  if (!isToCome({ start_time }, timeNow())) return 'offered_time_has_passed'
  const isTaken = booked.some(lesson => start_time < lesson.end_time && end_time > lesson.start_time)
  return isTaken ? 'this_time_is_register_by_student' : undefined
}
