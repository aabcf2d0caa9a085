import { useDispatch } from 'react-redux'
import type { SwapCourseLesson } from '@/api/records'
import { TYPE_TEACHER } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { momentsOf, slotFault, type Slot } from '@/app/rules/slot'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import type { TeacherChat } from '@/screens/shared/coursePage/courseChat'
import type { LessonToSwap, OfferedLesson } from '@/screens/shared/lessonSwap'
import { showAlert } from '@/state/alerts'
import { useSlice } from '@/state/useSlice'
import { buildChatMessage, postChat } from '@/tasks'

const offered = (target?: SwapCourseLesson): OfferedLesson => ({
  swap_course_id: target?.course_id ?? '',
  swap_course_title: target?.course_title ?? '',
  swap_course_type_id: target?.course_type_id ?? '',
  swap_course_class_id: target?.course_class_id ?? '',
  swap_class_lession_id: target?.id ?? '',
  swap_course_class_timeslot_id: target?.course_class_timeslot_id ?? '',
})

/** Offers a student a new time for a lesson, in their chat. `target` is a lesson held at that time. */
export function useOffer(lesson: LessonToSwap) {
  const t = useStrings()
  const navigation = useNavigation()
  const { idTeacher } = useSlice('auth')
  const dispatch = useDispatch()
  return (slot: Slot, target?: SwapCourseLesson) => {
    // A second touch meets the page on its way out.
    if (!navigation.isFocused()) return
    const fault = slotFault(slot)
    if (fault) return showAlert(t[fault])
    const timeslot = lesson.course_class_timeslot_id || lesson.swap_course_class_timeslot_id || ''
    const params: TeacherChat = {
      ...lesson,
      ...offered(target),
      course_class_timeslot_id: timeslot,
      teacher_id: idTeacher,
    }
    const offer = buildChatMessage('swapProposal', { sender_id: idTeacher, room: params }, momentsOf(slot))
    dispatch(postChat(offer, TYPE_TEACHER, params))
    navigation.forget(SCREENS.SearchSwapLesson)
    navigation.replace(SCREENS.InstanceChatTeacher, { params })
  }
}
