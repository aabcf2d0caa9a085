import dayjs from 'dayjs'
import { formatDate, getWeekdayName } from '../constants/utils'

/** "3/05/2020 (SUN)"; a time after the date doesn't matter, and without a date there is nothing to show. */
export function lessonDay(day: string | undefined) {
  const date = dayjs(day || null).toDate()
  const weekday = getWeekdayName(date)
  return weekday ? `${formatDate(date)} (${weekday})` : ''
}

type Times = { start_time?: string; end_time?: string }
/** "09:30 - 11:00"; the times may have their date before them. */
export const lessonTimes = ({ start_time, end_time }: Times) =>
  start_time && end_time ? [start_time, end_time].map(time => time.split(' ').at(-1)?.slice(0, 5)).join(' - ') : ''

/** "3/05/2020 (SUN) 09:30 - 11:00" */
export const lessonLabel = (lesson: Times & { start_date?: string }) =>
  `${lessonDay(lesson.start_date ?? lesson.start_time)} ${lessonTimes(lesson)}`.trim()
