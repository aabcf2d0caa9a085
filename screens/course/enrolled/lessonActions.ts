import type { ClassLesson, CourseDetail, LessonMove } from '@/api/records'
import { ANY_LESSON } from '@/app/constants/codes'
import { firstClass, type ShownCourse } from '@/screens/shared/coursePage/shownCourse'
import { isPrivate } from '@/app/rules/course'

export type EnrolledLesson = ClassLesson & Partial<LessonMove>

const swapsOf = (course: ShownCourse): EnrolledLesson[] => firstClass(course)?.ClassLessionSwapHistory ?? []

/** The lessons of the student's class, then those that swaps have led to. */
export const lessonsOf = (course: CourseDetail): EnrolledLesson[] => [
  ...(course.CourseClass[0]?.ClassLession ?? []),
  ...swapsOf(course),
]

/** Whether the student can move a lesson, and the swap that led to it. Whole courses keep their lessons together. */
export function lessonActions(lesson: EnrolledLesson, course: ShownCourse) {
  if (parseInt(course.is_swap_class ?? '', 10) !== 1) return { canSwap: false }
  const swap = swapsOf(course).find(({ to_class_lession_id }) => to_class_lession_id === lesson.id) ?? lesson
  const isOwn = !!lesson.registered
  return {
    canSwap: course.course_type_id === ANY_LESSON ? isOwn || !!lesson.swap_to : isPrivate(course) && isOwn,
    swap: swap.swap_to ? swap : undefined,
  }
}
