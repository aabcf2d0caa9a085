import type { RosterStudent } from '@/api/records'
import { KIND_CHAT } from '@/app/constants/chat'
import { TYPE_STUDENT } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import * as images from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { showDialog } from '@/app/platform/dialog'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { useTeacherChat } from '@/screens/shared/coursePage/useTeacherChat'
import { lessonKey, type LessonToSwap, type RosterLesson } from '@/screens/shared/lessonSwap'
import { useWhileInFront } from '@/screens/shared/page/useWhileInFront'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { checkInLesson } from '@/tasks'
import type { RowAction } from '@/ui/SwipeableRow'
import { useClock } from '@/ui/useClock'
import { canMove } from './canMove'

/** What a teacher can do about a student of a lesson. `onCheckedIn` is called after a check-in and its undoing. */
export function useStudentActions(lesson: RosterLesson, student: RosterStudent, onCheckedIn: () => void) {
  const { student_id, is_checkin, swap_to, status } = student
  const t = useStrings()
  const navigation = useNavigation()
  const isAhead = useClock(now => canMove(lesson, status, now))
  const { idTeacher } = useSlice('auth')
  const openRoom = useTeacherChat()
  const whileInFront = useWhileInFront()
  const [send, isCheckingIn] = useRequest(checkInLesson, { success: onCheckedIn, failure: showAlert })

  const askToCheckIn = () => {
    const request = { ...lessonKey(lesson), student_id, status: is_checkin ? '0' : '1', type: TYPE_STUDENT } as const
    showDialog(t.lesson_check_in, is_checkin ? t.confirm_cancel_check_in : t.confirm_check_in, [
      { text: t.cancel },
      { text: t.ok, onPress: whileInFront(() => send(request)) },
    ])
  }
  const openSwap = () => {
    const params: LessonToSwap = { ...lesson, class_lession_id: lesson.course_lesson_id, ...student }
    navigation.navigate(SCREENS.ClassSwapTeacherV2, { params })
  }
  const openChat = () =>
    openRoom({ ...lesson, ...student, teacher_id: idTeacher, class_lession_id: lesson.id, kind: KIND_CHAT })

  const checkIn: RowAction = {
    ...(is_checkin
      ? { text: t.isCheckIn, picture: images.IC_SWAP_ISCHECKIN_WHITE, color: COLORS.COLOR_GRAY_DARK }
      : { text: t.unCheckIn, picture: images.IC_SWAP_CHECKIN_WHITE, color: COLORS.COLOR_BLUE_DARK }),
    testID: 'btnCheckIn',
    onPress: askToCheckIn,
  }
  const swap: RowAction = {
    text: t.swap,
    picture: images.IC_SWAP_CLASS_WHITE,
    color: COLORS.GREEN,
    testID: 'btnSwap',
    onPress: openSwap,
  }
  const contact: RowAction = {
    text: t.contact,
    picture: images.IC_CONTACT_STUDENT,
    color: COLORS.YELLOW_DARK,
    testID: 'btnContact',
    onPress: openChat,
  }
  const mayMove = isAhead && !is_checkin
  // Whoever has moved away can only be written to.
  return { isCheckingIn, actions: swap_to ? [contact] : [checkIn, ...(mayMove ? [swap] : []), contact] }
}
