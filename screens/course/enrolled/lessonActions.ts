import { isOfAnyLesson, isPrivate } from '@/app/rules/course'
import { firstClass, type ShownCourse } from '@/screens/shared/coursePage/shownCourse'
import { swapsOf, type EnrolledLesson } from '@/screens/shared/place/ownLessons'

/** Whether the student can move a lesson, and the swap that led to it. Whole courses keep their lessons together. */
export function lessonActions(lesson: EnrolledLesson, course: ShownCourse) {
  const isOwn = !!lesson.registered
  if (Number(course.is_swap_class) !== 1 || !(isOwn || lesson.swap_to)) return { canSwap: false }
  const swaps = swapsOf(firstClass(course))
  const swap = swaps.findLast(({ to_class_lession_id }) => to_class_lession_id === lesson.id) ?? lesson
  return {
    canSwap: isOfAnyLesson(course) || (isPrivate(course) && isOwn),
    swap: swap.swap_to ? swap : undefined,
  }
}
