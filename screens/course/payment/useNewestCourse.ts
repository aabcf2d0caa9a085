import { isPrivate } from '@/app/rules/course'
import type { OrderedCourse } from '@/screens/shared/coursePage/enrolment'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getChatDetailStudent, getCourseDetail } from '@/tasks'

/**
 * What a student is about to take, as the server has it by now: its tutor may have changed the price. The price is read
 * where it came from, for a lesson that was agreed on in a chat from there.
 */
export function useNewestCourse(course: OrderedCourse) {
  const { course_id = '', course_class_id = '', student_id = '', teacher_id = '' } = course
  const isAgreed = isPrivate(course)
  const page = useAnswer(getCourseDetail, !isAgreed && { course_id }, { quiet: true })
  const room = useAnswer(getChatDetailStudent, isAgreed && { course_class_id, student_id, teacher_id }, { quiet: true })

  const agreed = (chat: typeof room.answer) =>
    chat && { ...course, price_per_lession: chat.CourseClass?.price ?? course.price_per_lession }
  return {
    course: (isAgreed ? agreed(room.answer) : page.answer) ?? course,
    /** For a press: asks again. Nothing comes when that fails, which the user has been told. */
    async need(): Promise<OrderedCourse | undefined> {
      if (isAgreed) return agreed(await room.need('anew'))
      const found = await page.need('anew')
      return found === null ? course : found
    },
  }
}
