import { useDispatch } from 'react-redux'
import type { EnrolPaymentReply } from '@/api/records'
import { PRIVATE_COURSE, TYPE_STUDENT } from '@/app/constants/codes'
import { removeClassLesson } from '@/tasks'

/** Frees the lesson that a private course holds for a payment, once that has come to nothing. Other courses hold none. */
export function useReleaseLesson() {
  const dispatch = useDispatch()
  return (begun: EnrolPaymentReply | undefined) => {
    if (begun?.course_type_id !== PRIVATE_COURSE) return
    const { payment_receipt: paymentRequestId = '', course_class_id = '' } = begun
    dispatch(removeClassLesson({ paymentRequestId, course_class_id }, TYPE_STUDENT))
  }
}
