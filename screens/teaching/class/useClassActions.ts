import { useDispatch } from 'react-redux'
import type { TeacherClassDetail } from '@/api/records'
import { ALL_LESSONS, CourseClassStatus, PRIVATE_COURSE } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { useNavigation } from '@/app/stack/useNavigation'
import { useTellThen } from '@/screens/shared/page/useTellThen'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { teacherCancelClass, updateStatusPush, updateTeacherNote } from '@/tasks'
import { useFreePlan } from '../useFreePlan'
import { ownLessons, type OpenedClass } from './openedClass'

/** What a tutor does with a whole class. */
export function useClassActions(opened: OpenedClass, needDetail: () => Promise<TeacherClassDetail | undefined>) {
  const { course_id, course_class_id } = opened
  const t = useStrings()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const tellThen = useTellThen()
  const { listForFree, loading: listing } = useFreePlan()

  const [sendCancel, cancelling] = useRequest(teacherCancelClass, {
    success({ message = '' }) {
      navigation.setParams({ params: { ...opened, status: CourseClassStatus.COURSE_STATUS_CANCEL } })
      if (opened.fromPushNotification && opened.inbox_id) dispatch(updateStatusPush(opened.inbox_id))
      tellThen(message, navigation.goBack)
    },
    failure: showAlert,
  })
  const [sendNote, noting] = useRequest(updateTeacherNote, {
    success: ({ message = '' }) => showAlert(message),
    failure: showAlert,
  })

  return {
    loading: listing || noting || cancelling,
    cancel: (remarks: string) => sendCancel({ course_class_id, remarks }),
    saveNote: (teacher_note: string) => sendNote({ course_id, course_class_id, teacher_note }),
    /** Lists the class anew, or changes it with `courseUpdate`: either way it gets a plan of its own. */
    async relist(courseUpdate: boolean) {
      const detail = await needDetail()
      if (!detail) return
      const course_type_id = opened.course_type_id || detail.Course.course_type_id
      const lessons = ownLessons(detail).length
      if (!course_type_id) return showAlert(t.please_choose_type_of_course)
      if (!lessons && course_type_id === ALL_LESSONS) return showAlert(t.please_choose_number_of_lesson)
      if (!lessons && course_type_id !== PRIVATE_COURSE) return showAlert(t.please_choose_number_of_timeslots)
      listForFree({ course_type_id, course_id, course_class_id, repost: true, courseUpdate }, lessons)
    },
  }
}
