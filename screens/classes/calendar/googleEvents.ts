import dayjs from 'dayjs'
import type { CalendarEvent, CalendarEvents, CalendarLesson, CourseCalendarMonth } from '@/api/records'

const eventOf = ({ start_date, start_time, end_time, course_title, address }: CalendarLesson) => ({
  start: { dateTime: dayjs(`${start_date} ${start_time}`).toISOString() },
  end: { dateTime: dayjs(`${start_date} ${end_time}`).toISOString() },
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
