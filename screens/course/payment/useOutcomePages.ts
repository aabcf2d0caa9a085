import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'

/** Where a student's payment ends; either page takes the place of the one that paid. */
export function useOutcomePages() {
  const navigation = useNavigation()
  return {
    showPaid: () => navigation.replace(SCREENS.PaymentStudentSuccess),
    /** `message` stands in place of "failed". */
    showFailed: (message?: string) =>
      navigation.replace(SCREENS.PaymentPaypalFail, { params: { isStudent: true, message } }),
  }
}
