import { useDispatch } from 'react-redux'
import { API_SUCCESS_AND_SHOW_MESSSAGE } from '@/api/codes'
import type { StudentClass } from '@/api/records'
import { format, isSameId } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { lessonLabel } from '@/app/rules/lessonLabel'
import { alertError, askAbout, showAlert } from '@/state/alerts'
import { lookAgain } from '@/state/request'
import { useQuestion } from '@/state/useQuestion'
import { useRequest } from '@/state/useRequest'
import { getEnrolCourseDetail, getListCourseClassWithStatusAllStudent, studentCancelClass } from '@/tasks'
import { useWaiting } from '../page/useWaiting'
import { useWhileInFront } from '../page/useWhileInFront'
import { isLastOfSeveral, placesIn, placeToLeave } from './ownLessons'

/** Of several places in one class the lesson tells which is meant. */
type Place = Pick<StudentClass, 'course_id' | 'course_class_id' | 'class_lession_id'>

/** A student gives a place in a class back. The question before it names all that goes, as the server has it by now. */
export function useLeaveClass() {
  const t = useStrings()
  const dispatch = useDispatch()
  const whileInFront = useWhileInFront()
  const [wait, isAsking] = useWaiting()
  const askCourse = useQuestion(getEnrolCourseDetail, () => {})
  const askClasses = useQuestion(getListCourseClassWithStatusAllStudent)
  const [send, isLeaving] = useRequest(studentCancelClass, {
    success({ status, message = '' }) {
      // The server may have something to add, such as a refund that takes a while.
      if (status === API_SUCCESS_AND_SHOW_MESSSAGE) alertError(message)
    },
    failure: showAlert,
  })

  async function ask(place: Place) {
    const { course_id, course_class_id } = place
    const [course, classes] = await Promise.all([askCourse({ course_id, course_class_id }), askClasses()])
    if (!classes) return
    const going = placeToLeave(course, classes, place)
    if (typeof going === 'string') {
      if (going !== 'service_not_available') dispatch(lookAgain())
      return showAlert(t[going])
    }
    const { class_lession_id, lessons, doubt } = going
    const { course_title, code } = classes.find(row => isSameId(row.course_class_id, course_class_id)) ?? {}
    const named = [
      course_title,
      code,
      ...lessons.map(lessonLabel),
      doubt === 'more' && t.lessons_booked_with_it,
      doubt === 'which'
        ? format(t.one_of_own_sign_ups, placesIn(classes, course_class_id).length)
        : isLastOfSeveral(course, classes, { course_class_id, class_lession_id }) && t.last_of_own_sign_ups,
    ]
    const leave = whileInFront(() => send({ course_class_id, class_lession_id }))
    whileInFront(() => askAbout(named, t.confirmed_to_cancel_class, leave))()
  }
  return [(place: Place) => void wait(ask(place)), isAsking || isLeaving] as const
}
