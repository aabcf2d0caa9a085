import type { Picture } from '@/app/constants/pictures'
import type { TaughtLesson } from './rosters'
import type { ChipOption } from './shared'

/** The writer's name is `name` among a course's reviews and `student_name` among a tutor's. */
export type Review = {
  course_class_review_id: string
  course_id: string
  course_class_id?: string
  course_title: string
  code: string
  image?: Picture[]
  star: number
  content: string
  time: string
  anonymous: boolean
  name?: string
  student_name?: string
}

/** A course's rating; `detail` has the shares in percent, from one star to five. */
export type StarSummary = { draw_star: number; total_rater: number; detail?: { draw_precent_rater: number }[] }
export type TutorStarSummary<Lesson = TaughtLesson> = {
  draw_star: number
  total_reviewer: number
  draw_precent_rater: number[]
  detail?: Review[]
  CourseClass?: { class_lession?: Lesson[] }
}
export type HeldTutorStarSummary = TutorStarSummary<ChipOption<TaughtLesson>>

/** A class that waits for the student's review. */
export type ReviewableClass = {
  course_id: string
  course_class_id: string
  course_title: string
  code: string
  image: Picture[]
  star?: number
  is_redeem: boolean
}

export type ReviewForm = { course_id: string; star: number; content: string; anonymous: 0 | 1 }
export type CourseReport = { course_class_id: string | null; course_reason_id: string | -1; content: string }
