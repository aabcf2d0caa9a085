import type { ClassDetail, ClassLesson, CourseType, LessonMove, StudentClass } from '@/api/records'
import { ALL_LESSONS, EnrolStatus } from '@/app/constants/codes'
import { isSameId } from '@/app/constants/utils'

export type EnrolledLesson = ClassLesson & Partial<LessonMove>

type Classes = { CourseClass: Pick<ClassDetail, 'ClassLession' | 'ClassLessionSwapHistory'>[] }

export const swapsOf = (own?: Pick<ClassDetail, 'ClassLessionSwapHistory'>) => own?.ClassLessionSwapHistory ?? []

/** The lessons of the student's class, each once, then the times that were made for a swap and are still the student's. */
export function lessonsOf({ CourseClass: [first] }: Classes): EnrolledLesson[] {
  const { ClassLession: lessons = [] } = first ?? {}
  const swaps = swapsOf(first)
  const made = swaps.filter(({ to_class_lession_id: id, start_time_to: time, registered }, position) => {
    const into = swaps.filter(({ start_time_to }) => start_time_to === time)
    const out = swaps.filter(({ start_time_from }) => start_time_from === time)
    const isListed = lessons.some(({ class_lession_id }) => class_lession_id === id)
    // The tutor may have called it off since.
    const isHeld = (registered ?? true) && into.length > out.length
    return !isListed && isHeld && into.at(-1) === swaps[position]
  })
  return [...lessons, ...made.map(swap => ({ ...swap, class_lession_id: swap.to_class_lession_id }))]
}

/** One that was swapped for a lesson of another class belongs to the place there: no swap of this class leads to it. */
export function ownLessons(classes: Classes) {
  const swaps = swapsOf(classes.CourseClass[0])
  return lessonsOf(classes).filter(({ registered, swap_to, class_lession_id: id }) =>
    swap_to ? swaps.some(({ to_class_lession_id }) => to_class_lession_id === id) : registered,
  )
}

type Place = Pick<StudentClass, 'course_class_id' | 'class_lession_id' | 'status'>

const { TYPE_COURSE_STUDENT_PAID_SUCCESS, TYPE_COURSE_STUDENT_CONFIRM, TYPE_COURSE_STUDENT_FINISH } = EnrolStatus
const holdsLessons = new Set<string>([
  TYPE_COURSE_STUDENT_PAID_SUCCESS,
  TYPE_COURSE_STUDENT_CONFIRM,
  TYPE_COURSE_STUDENT_FINISH,
])
/** A student may have several places in one class; the list of classes has a row for each, also for those given back. */
export const placesIn = <Row extends Place>(rows: readonly Row[], classId: string) =>
  rows.filter(({ course_class_id, status }) => isSameId(course_class_id, classId) && holdsLessons.has(status))

type Named = { class_lession_id?: string }
/** The course and the list of places are two replies. */
const isLesson = (id?: string) => (row: Named) => isSameId(row.class_lession_id, id)

/**
 * The lesson by which a student gives a place back: the chosen one of their own, or the one whose place was opened. Those of a
 * whole course go together.
 */
export const lessonToLeave = (course: Classes & { course_type_id: CourseType }, chosen: string, opened?: string) =>
  course.course_type_id !== ALL_LESSONS && ownLessons(course).some(isLesson(chosen)) ? chosen : opened

type Going = {
  /** By this one the server finds the place; it may have none. */
  class_lession_id?: string
  /** The question names them, but for those of a whole course. */
  lessons: EnrolledLesson[]
  /** Further lessons may go too, or it can't be known which of the student's places is meant. */
  doubt?: 'more' | 'which'
}
/** The texts for a place that can't be given back, or not by this lesson. */
type Obstacle = 'place_has_gone' | 'please_select_lesson_time' | 'service_not_available'
/**
 * What a student gives back with a lesson: its whole place. The list of classes names but one lesson of each, and nobody whom
 * it is for; places that were given back stand there, too.
 */
export function placeToLeave(
  course: (Classes & { course_type_id?: CourseType }) | null | undefined,
  listed: readonly Place[],
  { course_class_id, class_lession_id: id }: Omit<Place, 'status'>,
): Going | Obstacle {
  const isIt = isLesson(id)
  const places = placesIn(listed, course_class_id)
  const place = places.find(isIt) ?? places[0]
  if (!place) return 'place_has_gone'
  const isOnly = places.length === 1
  const itself = { class_lession_id: place.class_lession_id, lessons: [] }
  // Where the class's lessons can't be had, the list has to name the very place.
  if (!course) return isOnly && isIt(place) ? itself : 'service_not_available'
  // Places in a whole course are alike, also after a lesson was moved.
  if (course.course_type_id === ALL_LESSONS) return isOnly ? itself : { ...itself, doubt: 'which' }

  const own = ownLessons(course)
  const lessons = own.filter(isIt)
  const signUps = listed.filter(row => isSameId(row.course_class_id, course_class_id))
  // Since it was shown the lesson was moved, called off or given back. Whoever has signed up but once still means that place.
  if (!isIt(place) && !lessons.length && signUps.length > 1) {
    const mayBeMoved = swapsOf(course.CourseClass[0]).length > 0
    return signUps.some(isIt) && !mayBeMoved ? 'place_has_gone' : 'please_select_lesson_time'
  }
  if (isOnly) return { ...itself, lessons: own }

  const named = places.filter(isIt)
  const isOver = named.length > 0 && named.every(({ status }) => status === TYPE_COURSE_STUDENT_FINISH)
  if (isOver) return 'please_select_lesson_time'
  if (named.length > 1) return { class_lession_id: id, lessons, doubt: 'which' }
  const others = own.filter(row => !places.some(isLesson(row.class_lession_id)))
  if (lessons.length) return { class_lession_id: id, lessons, doubt: others.length ? 'more' : undefined }
  // The tutor has called off the lesson that stands for the place.
  return others.length === 1
    ? { class_lession_id: id, lessons: others }
    : { class_lession_id: id, lessons, doubt: 'which' }
}

/**
 * Whether one is left of several places for the same. The class's page looks as before when one of them has gone, so only the
 * next question can tell.
 */
export function isLastOfSeveral(
  course: { course_type_id?: CourseType } | null | undefined,
  listed: readonly Place[],
  { course_class_id, class_lession_id }: Omit<Place, 'status'>,
) {
  const isIt = course?.course_type_id === ALL_LESSONS ? () => true : isLesson(class_lession_id)
  const alike = listed.filter(row => isSameId(row.course_class_id, course_class_id) && isIt(row))
  return alike.length > 1 && placesIn(alike, course_class_id).length === 1
}
