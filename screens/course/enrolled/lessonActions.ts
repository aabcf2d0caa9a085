import type { ClassDetail, ClassLesson, LessonMove } from '@/api/records'
import { ANY_LESSON } from '@/app/constants/codes'
import { isPrivate } from '@/app/rules/course'
import { firstClass, type ShownCourse } from '@/screens/shared/coursePage/shownCourse'

export type EnrolledLesson = ClassLesson & Partial<LessonMove>

type Classes = { CourseClass: Pick<ClassDetail, 'ClassLession' | 'ClassLessionSwapHistory'>[] }

const swapsOf = (course: ShownCourse) => firstClass(course)?.ClassLessionSwapHistory ?? []

/** The lessons of the student's class, each once, then the times that were made for a swap and are still the student's. */
export function lessonsOf({ CourseClass: [first] }: Classes): EnrolledLesson[] {
  const { ClassLession: lessons = [], ClassLessionSwapHistory: swaps = [] } = first ?? {}
  const made = swaps.filter(({ to_class_lession_id: id, start_time_to: time }, position) => {
    const into = swaps.filter(({ start_time_to }) => start_time_to === time)
    const out = swaps.filter(({ start_time_from }) => start_time_from === time)
    const isListed = lessons.some(({ class_lession_id }) => class_lession_id === id)
    return !isListed && into.length > out.length && into.at(-1) === swaps[position]
  })
  return [...lessons, ...made.map(swap => ({ ...swap, class_lession_id: swap.to_class_lession_id }))]
}

export const ownLessons = (classes: Classes) =>
  lessonsOf(classes).filter(({ registered, swap_to }) => registered || swap_to)

/**
 * The lesson that a student would give back: the chosen one, else the one that was opened, else the first. None is left once
 * that has gone, whatever else the student has in the class.
 */
export function lessonToLeave(classes: Classes, chosen: string, opened?: string) {
  const own = ownLessons(classes)
  const find = (id: string) => own.find(({ class_lession_id }) => class_lession_id === id)
  return find(chosen) ?? (opened ? find(opened) : own[0])
}

/** Whether the student can move a lesson, and the swap that led to it. Whole courses keep their lessons together. */
export function lessonActions(lesson: EnrolledLesson, course: ShownCourse) {
  const isOwn = !!lesson.registered
  if (parseInt(course.is_swap_class ?? '', 10) !== 1 || !(isOwn || lesson.swap_to)) return { canSwap: false }
  const swap = swapsOf(course).findLast(({ to_class_lession_id }) => to_class_lession_id === lesson.id) ?? lesson
  return {
    canSwap: course.course_type_id === ANY_LESSON || (isPrivate(course) && isOwn),
    swap: swap.swap_to ? swap : undefined,
  }
}
