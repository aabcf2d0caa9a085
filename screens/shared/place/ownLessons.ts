import type { ClassDetail, ClassLesson, CourseType, LessonMove, StudentClass } from '@/api/records'
import { ALL_LESSONS, EnrolStatus } from '@/app/constants/codes'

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
  rows.filter(({ course_class_id, status }) => course_class_id === classId && holdsLessons.has(status))

type Named = { class_lession_id?: string }
const isLesson = (id?: string) => (row: Named) => row.class_lession_id === id

/**
 * The lesson by which a student gives a place back: the chosen one of their own, or the one whose place was opened. Those of a
 * whole course go together.
 */
export const lessonToLeave = (course: Classes & { course_type_id: CourseType }, chosen: string, opened?: string) =>
  course.course_type_id !== ALL_LESSONS && ownLessons(course).some(isLesson(chosen)) ? chosen : opened

type Going = {
  lessons: EnrolledLesson[]
  /** Further lessons may go too, or it can't be known which of the student's places is meant. */
  doubt?: 'more' | 'which'
}
/**
 * What a student gives back with a lesson: its whole place. The server names but one lesson of each place, and nobody whom it
 * is for. Nothing comes for a place that has gone already, or is over beside another one.
 */
export function lessonsGivenBack(classes: Classes, places: readonly Place[], lessonId?: string): Going | undefined {
  const own = ownLessons(classes)
  const isIt = isLesson(lessonId)
  // A whole class may be named by none.
  if (lessonId ? ![...places, ...own].some(isIt) : !places.length) return undefined
  if (places.length === 1) return { lessons: own }
  const named = places.filter(isIt)
  if (named.length && named.every(({ status }) => status === TYPE_COURSE_STUDENT_FINISH)) return undefined
  const lessons = own.filter(isIt)
  if (named.length > 1) return { lessons, doubt: 'which' }
  const others = own.filter(row => !places.some(isLesson(row.class_lession_id)))
  if (lessons.length) return { lessons, doubt: others.length ? 'more' : undefined }
  // The tutor has called off the lesson that stands for the place.
  return others.length === 1 ? { lessons: others } : { lessons: [], doubt: 'which' }
}
