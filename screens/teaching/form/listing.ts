import type { CourseType, PlanTransaction, TeacherClassDetail } from '@/api/records'
import type { CourseForm } from './courseForm'
import type { CourseFormParams } from './params'

/** What the course form works on, settled when it opens: a new course for a plan, or a listed class. */
export type Listing = {
  course_type_id: CourseType
  plan: PlanTransaction | ''
  params: CourseFormParams
  /** The class that the form started from. */
  listed?: CourseForm
  /** How many places students have in that class. */
  taken: number
  /** The form was left unfinished before. */
  isResumed: boolean
}

/** Students rely on when, where and for how much they have signed up. */
export const isLocked = ({ params, taken }: Listing) => !!params.courseUpdate && taken > 0

export const takenPlaces = ({ CourseClass, student }: TeacherClassDetail) =>
  Math.max(student.length, ...CourseClass.map(({ registered_number }) => Number(registered_number) || 0))
