import type { CourseType, TodayLesson } from '@/api/records'

/** A lesson as its roster is opened with it; one that was made for a swap has no `course_lesson_id`. */
export type RosterLesson = Omit<TodayLesson, 'course_image'>

/**
 * A lesson that a teacher moves for one student. Roster and enrolment open the swap screen with it, the search brings
 * it back with a course, and the chat gets it with the proposal.
 */
export type LessonToSwap = {
  student_id: string
  first_name: string
  last_name: string
  course_id: string
  course_title: string
  course_type_id: CourseType
  course_class_id: string
  class_lession_id: string
  course_class_timeslot_id?: string
  /** Stands for the one before on a lesson that a swap has led to. */
  swap_course_class_timeslot_id?: string
  is_swap_class?: boolean
  lession_swap_id?: string
  display_date: string
  display_time: string
  /** The course found by the search. */
  swap_course_id?: string
}

/** The lesson that takes place at the proposed time, if there is one already. */
export type OfferedLesson = {
  swap_course_id: string
  swap_course_title: string
  swap_course_type_id: string
  swap_course_class_id: string
  swap_class_lession_id: string
  swap_course_class_timeslot_id: string
}

type Named = {
  course_class_id: string
  course_lesson_id?: string
  class_lession_id?: string
  is_swap_class?: boolean
  lession_swap_id?: string
}
/** How requests and the check-in code name a lesson. */
export const lessonKey = ({ course_class_id, ...lesson }: Named) => ({
  course_class_id,
  class_lession_id: lesson.course_lesson_id ?? lesson.class_lession_id ?? '',
  lession_swap_id: (lesson.is_swap_class && lesson.lession_swap_id) || '',
})

/** A lesson that a student moves, or the wish to look through all courses for one. */
export type OwnLessonToSwap =
  | { isSearchAllCourse: true }
  | {
      isSearchAllCourse?: undefined
      course_id: string
      course_title: string
      course_img_path: string
      course_class_code: string
      course_class_id: string
      class_lession_id: string
      /** Where an earlier swap has led. */
      to_class_lession_id?: string
      start_date: string
      start_time: string
      end_time: string
    }
