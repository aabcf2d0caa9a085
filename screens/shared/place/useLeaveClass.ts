import { useDispatch } from 'react-redux'
import { API_SUCCESS_AND_SHOW_MESSSAGE } from '@/api/codes'
import type { StudentClass } from '@/api/records'
import { ALL_LESSONS } from '@/app/constants/codes'
import { format } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { lessonLabel } from '@/app/rules/lessonLabel'
import { alertError, askAbout, showAlert } from '@/state/alerts'
import { lookAgain } from '@/state/request'
import { useQuestion } from '@/state/useQuestion'
import { useRequest } from '@/state/useRequest'
import { getEnrolCourseDetail, getListCourseClassWithStatusAllStudent, studentCancelClass } from '@/tasks'
import { useWaiting } from '../page/useWaiting'
import { useWhileInFront } from '../page/useWhileInFront'
import { lessonsGivenBack, placesIn } from './ownLessons'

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

  async function ask({ course_id, course_class_id, class_lession_id }: Place) {
    const [course, classes] = await Promise.all([askCourse({ course_id, course_class_id }), askClasses()])
    if (!classes) return
    const places = placesIn(classes, course_class_id)
    const going = lessonsGivenBack(course ?? { CourseClass: [] }, places, class_lession_id)
    // Without its lessons only a place that stands alone is known, by the one that the list names.
    const isKnown = course || (going ? places.length === 1 : !places.length)
    if (!isKnown) return showAlert(t.service_not_available)
    if (!going) {
      dispatch(lookAgain())
      // Beside a place that is over there are others: the student chooses one of their lessons.
      const isOver = places.some(place => place.class_lession_id === class_lession_id)
      return showAlert(isOver ? t.please_select_lesson_time : t.place_has_gone)
    }
    const { lessons, doubt } = going
    const { course_title, code } = classes.find(row => row.course_class_id === course_class_id) ?? {}
    const named = [
      course_title,
      code,
      ...(course?.course_type_id === ALL_LESSONS ? [] : lessons.map(lessonLabel)),
      doubt === 'more' && t.lessons_booked_with_it,
      doubt === 'which' && format(t.one_of_own_sign_ups, places.length),
    ]
    // The only place goes by the name that the server gives it, which may be none.
    const [place] = places.length === 1 ? places : [{ class_lession_id }]
    const leave = whileInFront(() => send({ course_class_id, class_lession_id: place.class_lession_id }))
    whileInFront(() => askAbout(named, t.confirmed_to_cancel_class, leave))()
  }
  return [(place: Place) => void wait(ask(place)), isAsking || isLeaving] as const
}
