import type { SwapCourse, SwapCourseLesson } from '@/api/records'
import { isSameId } from '@/app/constants/utils'
import { isToCome, momentText } from '@/app/rules/moments'
import type { Slot } from '@/app/rules/slot'
import { lessonKey, type LessonToSwap } from '@/screens/shared/lessonSwap'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getStudentEnrolClass } from '@/tasks'
import { useClock } from '@/ui/useClock'

/** The lessons of a course that a lesson can move to: those ahead, but for itself and what the student has already. */
export function useTargets(course: SwapCourse | undefined, moved: LessonToSwap) {
  const lessons = course?.class_lession ?? []
  const [first] = lessons
  const { student_id } = moved
  const asked = first && { student_id, course_id: first.course_id, course_class_id: first.course_class_id }
  const { answer } = useAnswer(getStudentEnrolClass, asked, { quiet: true })
  const own = answer?.CourseClass?.flatMap(row => row.class_lession ?? []) ?? []
  const isItself = (id: string) =>
    isSameId(course?.course_id, moved.course_id) && isSameId(id, lessonKey(moved).class_lession_id)
  const now = useClock()
  return lessons.filter(
    lesson => isToCome(lesson, now) && !isItself(lesson.id) && !own.some(({ id }) => isSameId(id, lesson.id)),
  )
}

export const slotOf = ({ start_time, end_time }: SwapCourseLesson): Slot => ({
  day: momentText(start_time, 'YYYY-MM-DD'),
  from: momentText(start_time, 'HH:mm'),
  to: momentText(end_time, 'HH:mm'),
})
