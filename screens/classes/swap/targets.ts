import dayjs from 'dayjs'
import type { SwapCourse, SwapCourseLesson } from '@/api/records'
import type { Slot } from '@/app/rules/slot'
import { lessonKey, type LessonToSwap } from '@/screens/shared/lessonSwap'

/** The lessons of a course that a lesson can move to: all but itself. */
export const targetsIn = (course: SwapCourse | undefined, moved: LessonToSwap) =>
  course?.class_lession?.filter(
    ({ id }) => course.course_id !== moved.course_id || id !== lessonKey(moved).class_lession_id,
  ) ?? []

export function slotOf({ start_time, end_time }: SwapCourseLesson): Slot {
  const [start, end] = [dayjs(start_time), dayjs(end_time)]
  return { day: start.format('YYYY-MM-DD'), from: start.format('HH:mm'), to: end.format('HH:mm') }
}
