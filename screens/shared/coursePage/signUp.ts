import type { Numeric } from '@/api/records'
import { ALL_LESSONS, ONE_LESSON } from '@/app/constants/codes'
import { isSameId } from '@/app/constants/utils'
import type { Strings, TextKey } from '@/app/i18n'
import { CANCEL_CLASS_STUDENT, FINISHED_CLASS_STUDENT, hasPlaces, isOfAnyLesson, isPrivate } from '@/app/rules/course'
import { isOver, isToCome, timeNow, type Start } from '@/app/rules/moments'
import { firstClass, type ShownCourse } from './shownCourse'

export const lessonsToCome = <Row extends Start>(
  { CourseClass }: { CourseClass?: { ClassLession?: Row[] }[] },
  now: string,
) => (CourseClass?.[0]?.ClassLession ?? []).filter(lesson => isToCome(lesson, now))

const closed = new Set<string | undefined>([FINISHED_CLASS_STUDENT, CANCEL_CLASS_STUDENT])

/** What is known of the place that a student wants. */
export type Wish = {
  /** The chosen lesson. Without one any will do. */
  class_lession_id?: string
  /** The time of a private lesson, which was agreed on in a chat. */
  start_time?: string
  end_time?: string
  isForOther?: boolean
}

/**
 * Why a student would pay for nothing, or twice for one place. Whether there are places and stamps enough the server says
 * when it is asked for one: it counts also what this student has begun to pay for.
 */
export function obstacleTo(course: ShownCourse, now: string, wish: Wish = {}): TextKey | undefined {
  const { class_lession_id: id, start_time, end_time, isForOther } = wish
  if (start_time) return isOver({ end_time }, now) ? 'offered_time_has_passed' : undefined
  // The first class stands for the course, but a private one has a class for each venue.
  const first = firstClass(course) ?? {}
  const classes = (isPrivate(course) && course.CourseClass) || [first]
  if (classes.every(({ status }) => closed.has(status))) return 'sign_up_closed'
  const wanted = first.ClassLession?.filter(lesson => !id || isSameId(lesson.class_lession_id, id)) ?? []
  // Single lessons are sold one by one, and the one that is taken may be a child's: it is marked, and the server decides.
  const isSingle = !!id && isOfAnyLesson(course)
  if (first.is_register && !isForOther && !isSingle) return 'signed_up'
  const hasBegun = wanted.length > 0 && !wanted.some(lesson => isToCome(lesson, now))
  return hasBegun && !isPrivate(course) ? 'sign_up_closed' : undefined
}

/** Whether a course's page offers a place. Private ones are agreed on with the tutor, so they never run out. */
export const offersPlace = (course: ShownCourse, now: string, wish?: Wish) =>
  !!firstClass(course) && !obstacleTo(course, now, wish) && (isPrivate(course) || hasPlaces(course))

type Group = { min_number?: Numeric; registered_number?: Numeric }
/** How many students a class or lesson still lacks to take place; nothing when there are enough. */
function missingStudents({ min_number = 0, registered_number = 0 }: Group, t: Strings) {
  const missing = parseInt(String(min_number), 10) - parseInt(String(registered_number), 10)
  return missing > 0 ? t.redeem_classes.replace('[num]', String(missing)) : undefined
}

export type ShownLesson = Start & Group & { class_lession_id?: string; registered?: boolean }

/** Beside a lesson that is taken alone: whether the student has it, and how it stands for as long as others can join. */
export function lessonNote(course: ShownCourse, lesson: ShownLesson, t: Strings, now: string) {
  if (course.course_type_id !== ONE_LESSON && !isOfAnyLesson(course)) return ''
  const { class_lession_id, registered } = lesson
  const isOwn = isOfAnyLesson(course) && registered
  const isOpen = offersPlace(course, now, { class_lession_id, isForOther: true })
  const students = isOpen && (missingStudents(lesson, t) ?? (!isOwn && t.onGoing))
  return [isOwn && t.signed_up, students].filter(Boolean).join(', ')
}

/** What a whole run still lacks, until it begins. */
export function startNote(course: ShownCourse, t: Strings, now: string) {
  const { ClassLession: [begin] = [], ...first } = firstClass(course) ?? {}
  if (course.course_type_id !== ALL_LESSONS) return undefined
  const isOpen = offersPlace(course, now, { class_lession_id: begin?.class_lession_id, isForOther: true })
  return isOpen ? missingStudents(first, t) : undefined
}

/** Where a private course can take place. */
export const openVenues = ({ CourseClass = [] }: ShownCourse) =>
  CourseClass.filter(({ status }) => status !== CANCEL_CLASS_STUDENT)

type Chosen = { lessonId: string; classId: string }
type SignUp =
  | { leadsTo: 'enrolment'; lessonId: string }
  | { leadsTo: 'tutor' }
  | { leadsTo?: undefined; /** What the student has to choose first. */ missing: TextKey }

/** Where a press on "Sign Up" or "Book Now" leads. */
export function signUp(course: ShownCourse, { lessonId, classId }: Chosen): SignUp {
  if (isPrivate(course)) {
    const isOffered = openVenues(course).some(({ value }) => value === classId)
    return isOffered ? { leadsTo: 'tutor' } : { missing: 'please_select_class_location' }
  }
  if (course.course_type_id === ONE_LESSON)
    return { leadsTo: 'enrolment', lessonId: firstClass(course)?.ClassLession?.[0]?.class_lession_id ?? '' }
  if (!isOfAnyLesson(course)) return { leadsTo: 'enrolment', lessonId: '' }
  const lessons = lessonsToCome(course, timeNow())
  if (lessons.some(({ class_lession_id }) => class_lession_id === lessonId)) return { leadsTo: 'enrolment', lessonId }
  // Stamps are for a class, which need not list its lessons.
  if (course.is_redeem && !lessons.length) return { leadsTo: 'enrolment', lessonId: '' }
  return { missing: 'please_select_lesson_time' }
}
