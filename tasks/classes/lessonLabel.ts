import dayjs from 'dayjs'
import { formatDate, getWeekdayName } from '@/app/constants/utils'

/** "3/05/2020 (SUN)" */
export function lessonDay(day: string) {
  const date = dayjs(day).toDate()
  return `${formatDate(date)} (${getWeekdayName(date)})`
}

type Lesson = { start_date?: string; start_time: string; end_time: string }
/** "09:30 - 11:00"; the lesson's times may have their date before them. */
export const lessonTimes = ({ start_time, end_time }: Lesson) =>
  [start_time, end_time].map(time => time.slice(time.indexOf(' ') + 1).slice(0, 5)).join(' - ')

export const lessonLabel = (lesson: Lesson) =>
  `${lessonDay(lesson.start_date ?? lesson.start_time)} ${lessonTimes(lesson)}`
