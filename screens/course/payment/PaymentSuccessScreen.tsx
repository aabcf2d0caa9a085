import { useEffect } from 'react'
import { ApproveMethodId } from '@/app/constants/codes'
import { CREATE_SUCCESS_TEACHER } from '@/app/constants/images'
import { isSameId } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { OutcomePage } from '@/screens/shared/page/OutcomePage'
import { useRole } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'
import { useSlice } from '@/state/useSlice'

/** The student has paid, and finds the place among the enrolled classes. */
export function PaymentSuccessScreen() {
  const t = useStrings()
  const role = useRole()
  const navigation = useNavigation()
  const { paymentEnrolClassResponse: paid } = useSlice('createPaymentEnrolClass')
  const isApproved = !!paid && isSameId(paid.approve_method, ApproveMethodId.AUTO_APPROVE)

  // Whoever goes back mustn't pay again.
  useEffect(
    () =>
      navigation.forget(
        SCREENS.CourseDetailStudent,
        SCREENS.RegisterCourseStudent,
        SCREENS.CardFormScreen,
        SCREENS.RegisterLoadingStudent,
        SCREENS.PaymentPaypalFail,
      ),
    [navigation],
  )
  return (
    <OutcomePage
      picture={CREATE_SUCCESS_TEACHER}
      pictureSize={1 / 3}
      texts={[{ text: isApproved ? t.des_payment_success_auto : t.des_payment_success_manual, size: 'large' }]}
      onClose={() => navigation.navigate(role.tabBar)}
      button={{ text: t.my_class, onPress: () => resetTask(SCREENS.CourseStudent, role.type, null) }}
    />
  )
}
