import dayjs from 'dayjs'
import { ANY_LESSON, ONE_LESSON, PRIVATE_COURSE } from '@/app/constants/codes'
import type { TextKey } from '@/app/i18n'
import { CANCEL_CLASS_STUDENT, FINISHED_CLASS_STUDENT, hasPlaces, isPrivate } from '@/app/rules/course'
import { timeNow } from '@/app/rules/moments'
import { firstClass, type ShownCourse } from './shownCourse'

/** Places of a private course are agreed on with the tutor, so they never run out. */
export function takesStudents(course: ShownCourse) {
  const first = firstClass(course)
  return (
    !!first &&
    !first.is_register &&
    ![FINISHED_CLASS_STUDENT, CANCEL_CLASS_STUDENT].some(over => over === first.status) &&
    (isPrivate(course) || hasPlaces(course))
  )
}

type Lesson = { start_date?: string; start_time?: string }
export const isToCome = ({ start_date, start_time }: Lesson, now: string) =>
  dayjs(`${start_date} ${start_time}`).isAfter(now)
/** Nobody pays for a lesson that has begun. */
export const lessonsToCome = <Row extends Lesson>(
  { CourseClass }: { CourseClass?: { ClassLession?: Row[] }[] },
  now: string,
) => (CourseClass?.[0]?.ClassLession ?? []).filter(lesson => isToCome(lesson, now))

type Chosen = { lessonId: string; classId: string }
type SignUp =
  | { leadsTo: 'enrolment'; lessonId: string }
  | { leadsTo: 'tutor' }
  | { leadsTo?: undefined; /** What the student has to choose first. */ missing: TextKey }

/** Where a press on "Sign Up" or "Book Now" leads. */
export function signUp(course: ShownCourse, { lessonId, classId }: Chosen): SignUp {
  const type = course.course_type_id
  if (type === PRIVATE_COURSE) return classId ? { leadsTo: 'tutor' } : { missing: 'please_select_class_location' }
  if (type === ONE_LESSON)
    return { leadsTo: 'enrolment', lessonId: firstClass(course)?.ClassLession?.[0]?.class_lession_id ?? '' }
  if (type !== ANY_LESSON) return { leadsTo: 'enrolment', lessonId: '' }
  const isChosen = lessonsToCome(course, timeNow()).some(({ class_lession_id }) => class_lession_id === lessonId)
  return isChosen ? { leadsTo: 'enrolment', lessonId } : { missing: 'please_select_lesson_time' }
}
