import type { CourseDetail, CourseType, HeldClassDetail, HeldLesson, Numeric } from '@/api/records'
import type { Strings } from '@/app/i18n'
import { lessonCount } from '@/app/rules/course'

/** What a course's page draws: also one that its tutor looks over before it is published, where much is still open. */
export type ShownCourse = Partial<Omit<CourseDetail, 'CourseClass' | 'calendarObj'>> & {
  course_type_id: CourseType
  CourseClass?: ShownClass[]
  /** The lessons' days, each "YYYY-MM-DD". */
  calendarObj?: Record<string, object>
  isReView?: boolean
}
export type ShownClass = Partial<Omit<HeldClassDetail, 'ClassLession'>> & { ClassLession?: Partial<HeldLesson>[] }

/** The first class stands for the course. */
export const firstClass = ({ CourseClass }: ShownCourse) => CourseClass?.[0]

/** How many lessons the price is for. A chat knows no classes: what was agreed on there is one lesson. */
export const pricedLessons = (course: ShownCourse) =>
  lessonCount(course, course.CourseClass ? firstClass(course)?.num_of_lession : 1) || 0

type Start = { min_number?: Numeric; registered_number?: Numeric }
/** How many students a class or lesson still lacks to take place; nothing when there are enough. */
export function missingStudents({ min_number = 0, registered_number = 0 }: Start, t: Strings) {
  const missing = parseInt(String(min_number), 10) - parseInt(String(registered_number), 10)
  return missing > 0 ? t.redeem_classes.replace('[num]', String(missing)) : undefined
}
