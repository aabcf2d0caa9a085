import type { CourseType, Numeric } from '@/api/records'

/**
 * What the course form opens with, beside the current plan. It goes along through every step before the form. Without
 * `repost` the form starts empty.
 */
export type CourseFormParams = {
  /** Counts when the plan doesn't say. */
  course_type_id?: CourseType
  /** What the plan cost. */
  amount?: Numeric
  free_course?: boolean
  /** The form starts with the values of a class: to change that very class with `courseUpdate`, else to list it anew. */
  repost?: boolean
  courseUpdate?: boolean
  course_id?: string
  course_class_id?: string
}

/** Several openers have nothing to say, or say `true`. A preview above the form asks it to publish, and names itself. */
export type CourseFormOpening = { params?: CourseFormParams | true; asked?: { by: string } } | undefined
