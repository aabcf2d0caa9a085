import type { SwapCourseLesson } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { NavigationService } from '@/app/navigation/service'
import { useNavigation } from '@/app/navigation/useNavigation'
import type { TeacherChat } from '@/screens/shared/coursePage/courseChat'
import type { LessonToSwap, SwapProposal } from '@/screens/shared/lessonSwap'
import { slotFault, type Slot } from '@/app/rules/slot'
import { showAlert } from '@/state/alerts'
import { useSlice } from '@/state/useSlice'

const proposal = ({ day, from, to }: Slot, target?: SwapCourseLesson): SwapProposal => ({
  dateSelected: day,
  timeFrom: from,
  timeTo: to,
  swap_course_id: target?.course_id ?? '',
  swap_course_title: target?.course_title ?? '',
  swap_course_type_id: target?.course_type_id ?? '',
  swap_course_class_id: target?.course_class_id ?? '',
  swap_class_lession_id: target?.id ?? '',
  swap_course_class_timeslot_id: target?.course_class_timeslot_id ?? '',
})

/** Takes a new time for a lesson to the chat with its student, which sends it. `target` is a lesson held at that time. */
export function useOffer(lesson: LessonToSwap) {
  const t = useStrings()
  const navigation = useNavigation()
  const { idTeacher } = useSlice('auth')
  return (slot: Slot, target?: SwapCourseLesson) => {
    const fault = slotFault(slot)
    if (fault) return showAlert(t[fault])
    const timeslot = lesson.course_class_timeslot_id || lesson.swap_course_class_timeslot_id || ''
    const params: TeacherChat = {
      ...lesson,
      ...proposal(slot, target),
      course_class_timeslot_id: timeslot,
      teacher_id: idTeacher,
    }
    navigation.replace(SCREENS.InstanceChatTeacher, { params })
    NavigationService.forget(SCREENS.SearchSwapLesson)
  }
}
