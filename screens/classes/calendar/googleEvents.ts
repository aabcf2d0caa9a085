import type { CalendarEvent, CalendarEvents, CalendarLesson, CourseCalendarMonth } from '@/api/records'

/** Lessons go by Hong Kong's clock, also while the phone is on a journey. */
const momentOf = (day: string, time: string) => ({ dateTime: new Date(`${day}T${time}+08:00`).toISOString() })

const eventOf = ({ start_date, start_time, end_time, course_title, address }: CalendarLesson) => ({
  start: momentOf(start_date, start_time),
  end: momentOf(start_date, end_time),
  summary: course_title,
  location: address,
})

const instant = (time: CalendarEvent['start']) => Date.parse(time?.dateTime ?? '')
/** Google leaves out what is empty, and writes times in the calendar's own zone. */
const isSame = (one: CalendarEvent, other: CalendarEvent) =>
  (one.summary || '') === (other.summary || '') &&
  (one.location || '') === (other.location || '') &&
  instant(one.start) === instant(other.start) &&
  instant(one.end) === instant(other.end)

/** The lessons of a month, in its order, that the user's Google calendar lacks. */
export const missingEvents = ({ calendarObj }: CourseCalendarMonth, { items }: CalendarEvents): CalendarEvent[] =>
  Object.values(calendarObj)
    .flatMap(({ item }) => item)
    .filter(({ start_time, end_time }) => start_time && end_time)
    .map(eventOf)
    .filter(event => !items?.some(held => isSame(held, event)))
