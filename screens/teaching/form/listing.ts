import type { CourseType, PlanTransaction, TeacherClassDetail } from '@/api/records'
import { ANY_LESSON, PRIVATE_COURSE } from '@/app/constants/codes'
import type { CourseForm } from './courseForm'
import type { CourseFormParams } from './params'

/** What the course form works on, settled when it opens: a new course for a plan, or a listed class. */
export type Listing = {
  type: CourseType
  plan: PlanTransaction | ''
  params: CourseFormParams
  /** The class that the form started from. */
  listed?: CourseForm
  /** Students have places in that class. */
  isTaken: boolean
  /** The form was left unfinished before. */
  isResumed: boolean
}

export const isOfAnyLesson = ({ type }: Listing) => type === ANY_LESSON
export const isPrivate = ({ type }: Listing) => type === PRIVATE_COURSE
/** Students rely on when, where and for how much they have signed up. */
export const isLocked = ({ params, isTaken }: Listing) => !!params.courseUpdate && isTaken

export const hasStudents = ({ CourseClass, student }: TeacherClassDetail) =>
  student.length > 0 || CourseClass.some(({ registered_number }) => Number(registered_number) > 0)
