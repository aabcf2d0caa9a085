import type { ChatRooms } from '@/api/records'
import { isSameId } from '@/app/constants/utils'
import { strings } from '@/app/i18n'
import { isPrivate } from '@/app/rules/course'
import { timeNow } from '@/app/rules/moments'
import type { OrderedCourse } from '@/screens/shared/coursePage/enrolment'
import { obstacleTo, type Wish } from '@/screens/shared/coursePage/signUp'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { showAlert } from '@/state/alerts'
import { useQuestion } from '@/state/useQuestion'
import { getCourseDetail, getListChatStudent } from '@/tasks'

/** A lesson with the price that its chat has agreed on. */
function asAgreed(course: OrderedCourse, chats?: ChatRooms) {
  const room = chats?.detail.find(row => isSameId(row.course_class_id, course.course_class_id))
  return chats && { ...course, price_per_lession: room?.price ?? course.price_per_lession }
}

/** The course as the server has found it by now. Whether it is for stamps, or for one lesson, no reply takes away. */
const asFound = (course: OrderedCourse, found?: Partial<OrderedCourse> | null) => {
  const { course_type_id, is_redeem } = course
  return found === null ? course : found && { course_type_id, is_redeem, ...found }
}

/**
 * What a student is about to take, as the server has it by now: its tutor may have changed the price. For a lesson that was
 * agreed on in a chat the list of chats names it; to open the chat itself would mark as read what nobody has seen.
 */
export function useNewestCourse(course: OrderedCourse) {
  const { course_id = '' } = course
  const isAgreed = isPrivate(course)
  const page = useAnswer(getCourseDetail, !isAgreed && { course_id }, { quiet: true })
  const chats = useAnswer(getListChatStudent, isAgreed && {}, { quiet: true })
  return {
    course: (isAgreed ? asAgreed(course, chats.answer) : asFound(course, page.answer)) ?? course,
    /** For a press: asks again. Nothing comes when that fails, which the user has been told. */
    async need(): Promise<OrderedCourse | undefined> {
      if (isAgreed) return asAgreed(course, await chats.need('anew'))
      return asFound(course, await page.need('anew'))
    },
  }
}

/** For a press: the course, unless the place has gone meanwhile, which the user is told. */
export function unlessGone(course: OrderedCourse | undefined, wish: Wish) {
  const obstacle = course && obstacleTo(course, timeNow(), wish)
  if (!obstacle) return course
  showAlert(strings[obstacle])
}

/** What a student is about to take, for a page that shows nothing of it: only a press asks. */
export function useCourseQuestion(course: OrderedCourse) {
  const { course_id = '' } = course
  const askCourse = useQuestion(getCourseDetail)
  const askChats = useQuestion(getListChatStudent)
  return async (): Promise<OrderedCourse | undefined> => {
    if (isPrivate(course)) return asAgreed(course, await askChats())
    return asFound(course, await askCourse({ course_id }))
  }
}
