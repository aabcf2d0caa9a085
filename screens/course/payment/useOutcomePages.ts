import type { EnrolPaymentReply } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'

/** Where a student's payment ends; each page takes the place of the one that paid. */
export function useOutcomePages() {
  const t = useStrings()
  const navigation = useNavigation()
  return {
    showPaid: () => navigation.replace(SCREENS.PaymentStudentSuccess),
    /** `held` is a payment that still holds a private lesson, until the student leaves the page. */
    showFailed: (held?: EnrolPaymentReply) =>
      navigation.replace(SCREENS.PaymentPaypalFail, { params: { isStudent: true, held } }),
    /** It may be paid, so nobody goes back to the form. */
    showUnderWay() {
      const message = t.transactions_in_progress
      navigation.forget(SCREENS.RegisterCourseStudent)
      navigation.replace(SCREENS.PaymentPaypalFail, { params: { isStudent: true, message } })
    },
  }
}
