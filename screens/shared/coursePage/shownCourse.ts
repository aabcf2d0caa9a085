import type { CourseDetail, CourseType, HeldClassDetail, HeldLesson } from '@/api/records'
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
