import dayjs from 'dayjs'
import { apiClient } from '@/api/client'
import type {
  CalendarDay,
  CalendarDays,
  CalendarLesson,
  CalendarTimeGroup,
  CourseCalendarMonth,
  DayLesson,
} from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { timeNow } from '@/app/rules/moments'
import { requestFamily } from '@/state/request'

/** What a day's colour tells: its lessons are over, are held today, are still to come, or were moved there. */
export function colourOf(date: string, lessons: CalendarLesson[], today: string) {
  if (date < today) return COLORS.GREY_DANK
  if (date === today) return COLORS.GREEN
  return lessons.length === 1 && lessons[0].is_swap === 1 ? COLORS.ORANGE : COLORS.YELLOW_DARK
}

/** Marks the days with lessons, and lists each class once for every colour that its days have and everybody who comes. */
function buildMonth(month: CalendarDays, today: string): CourseCalendarMonth {
  const marks = Object.entries(month).map(([date, lessons]) => {
    // What a lesson lacks costs its own place only.
    const item = (lessons ?? []).map(lesson => ({
      ...lesson,
      start_date: lesson.start_date || date,
      course_title: lesson.course_title || '',
    }))
    return [date, { item, selected: true, selectedColor: colourOf(date, item, today) }] as const
  })
  const rows = new Map<string, CourseCalendarMonth['render'][number]>()
  for (const [, { item, selectedColor }] of marks)
    for (const lesson of item) {
      const { course_id, code, first_name_related, last_name_related } = lesson
      const row = JSON.stringify([course_id, code, first_name_related, last_name_related, selectedColor])
      if (!rows.has(row)) rows.set(row, { ...lesson, selectedColor })
    }
  return {
    calendarObj: Object.fromEntries(marks),
    days: marks.map(([date]) => date),
    render: [...rows.values()].sort((a, b) => Date.parse(a.start_date) - Date.parse(b.start_date)),
  }
}

/** The same month on a later day: its page may stay open over night without a line. */
export const monthOn = (today: string, { calendarObj }: CourseCalendarMonth) =>
  buildMonth(Object.fromEntries(Object.entries(calendarObj).map(([date, { item }]) => [date, item])), today)

/** What a day's page draws of a lesson. */
function drawn(lesson: DayLesson): DayLesson {
  const { start_time, end_time, start_date, end_date } = lesson
  const { course_title, code, image, district_name } = lesson
  return { start_time, end_time, start_date, end_date, course_title, code, image, district_name }
}
const timeOfDay = ({ key }: CalendarTimeGroup) => dayjs(`1970-01-01 ${key}`).valueOf()

/** A day's lessons, those that begin together in one group; '' when the server has no record of the day. */
function groupByStartTime(day: CalendarDay | undefined): CalendarTimeGroup[] | '' {
  if (!day?.CourseClass) return ''
  const groups = new Map<string, CalendarTimeGroup>()
  for (const lesson of day.CourseClass.map(drawn)) {
    // One whose time is unknown stands above the others.
    const key = lesson.start_time || ''
    const group = groups.get(key)
    if (group) group.value.push(lesson)
    else groups.set(key, { key, value: [lesson] })
  }
  return [...groups.values()].sort((a, b) => timeOfDay(a) - timeOfDay(b))
}

const month = { shape: (days: CalendarDays) => buildMonth(days, timeNow().slice(0, 10)) }
const day = { shape: groupByStartTime }
const { getCourseClassCalendar, getCourseCalendarDetail } = apiClient
export const getCourseCalendarStudent = requestFamily(
  'reads',
  'GET_COURSE_CALENDAR_STUDENT',
  getCourseClassCalendar,
  month,
)
export const getCourseCalendarTeacher = requestFamily(
  'reads',
  'GET_COURSE_CALENDAR_TEACHER',
  getCourseClassCalendar,
  month,
)
export const getCourseCalendarDetailStudent = requestFamily(
  'reads',
  'GET_COURSE_CALENDAR_DETAIL_STUDENT',
  getCourseCalendarDetail,
  day,
)
export const getCourseCalendarDetailTeacher = requestFamily(
  'reads',
  'GET_COURSE_CALENDAR_DETAIL_TEACHER',
  getCourseCalendarDetail,
  day,
)
