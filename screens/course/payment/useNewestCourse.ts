import { isPrivate } from '@/app/rules/course'
import type { OrderedCourse } from '@/screens/shared/coursePage/enrolment'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getCourseDetail, getListChatStudent } from '@/tasks'

/**
 * What a student is about to take, as the server has it by now: its tutor may have changed the price. For a lesson that was
 * agreed on in a chat the list of chats names it; to open the chat itself would mark as read what nobody has seen.
 */
export function useNewestCourse(course: OrderedCourse) {
  const { course_id = '', course_class_id } = course
  const isAgreed = isPrivate(course)
  const page = useAnswer(getCourseDetail, !isAgreed && { course_id }, { quiet: true })
  const chats = useAnswer(getListChatStudent, isAgreed && {}, { quiet: true })

  const agreed = (list: typeof chats.answer) => {
    const room = list?.detail.find(row => row.course_class_id === course_class_id)
    return list && { ...course, price_per_lession: room?.price ?? course.price_per_lession }
  }
  return {
    course: (isAgreed ? agreed(chats.answer) : page.answer) ?? course,
    /** For a press: asks again. Nothing comes when that fails, which the user has been told. */
    async need(): Promise<OrderedCourse | undefined> {
      if (isAgreed) return agreed(await chats.need('anew'))
      const found = await page.need('anew')
      return found === null ? course : found
    },
  }
}
