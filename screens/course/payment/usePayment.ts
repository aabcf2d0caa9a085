import { useRef } from 'react'
import { useDispatch } from 'react-redux'
import type { EnrolmentOrder, EnrolPaymentReply } from '@/api/records'
import { EnrolPaymentType } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { showAlert } from '@/state/alerts'
import { savePaymentTemp } from '@/state/slices/local'
import { useOutcomes } from '@/state/useOutcomes'
import { useRequest } from '@/state/useRequest'
import { createPaymentEnrolClass, exChangeStamp, getPaymeStatus } from '@/tasks'
import type { Attendee } from './enrolmentOrder'
import { useOutcomePages } from './useOutcomePages'
import { useReleaseLesson } from './useReleaseLesson'

type Way = 'PAYME' | 'PAYPAL' | 'credits'

/** Pays an enrolment, or leads on to where it is paid. `attendee` is whom the form is being filled in for. */
export function usePayment(approve_method: string, attendee: Attendee | undefined) {
  const t = useStrings()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const releaseLesson = useReleaseLesson()
  const { showPaid } = useOutcomePages()

  /** What the wallet app was opened for. */
  const orders = useRef<{ receipt?: string; attendee?: Attendee }[]>([])
  useOutcomes(({ type, request }) => {
    if (type !== getPaymeStatus.types.SUCCESS) return
    const { payment_receipt } = request as EnrolPaymentReply
    // A form that is being filled in for somebody else by now isn't paid for, and stays.
    if (!orders.current.some(order => order.receipt === payment_receipt && order.attendee === attendee)) return
    // The page that waited for it may have been left: nobody stays where the place would be paid again, or comes back there.
    if (navigation.isFocused()) showPaid()
    else navigation.forget(SCREENS.RegisterCourseStudent, SCREENS.PaymentPaypalStudent, SCREENS.CardFormScreen)
  })

  const [payByStamps, isExchanging] = useRequest(exChangeStamp, {
    success() {
      // Its page still offers the place.
      navigation.forget(SCREENS.CourseDetailStudent)
      navigation.replace(SCREENS.RedeemCourseSuccess)
    },
    failure: showAlert,
  })
  const [create, isOrdering] = useRequest(createPaymentEnrolClass, {
    success(begun) {
      const { isUseWallet, links, webLink } = begun
      if (isUseWallet) return showPaid()
      // Whoever has gone on meanwhile pays by the next press.
      const isLeft = !navigation.isFocused()
      if (!links || isLeft) releaseLesson(begun)
      if (!links) return showAlert(t.errorProcessing)
      if (isLeft) return
      // Only the wallet app's payment has such a link.
      if (!webLink) return navigation.navigate(SCREENS.PaymentPaypalStudent)
      orders.current.push({ receipt: begun.payment_receipt, attendee })
      dispatch(savePaymentTemp({ enrolment: begun }))
      navigation.navigate(SCREENS.RegisterLoadingStudent)
    },
    failure: showAlert,
  })

  return {
    isPaying: isExchanging || isOrdering,
    payByStamps,
    /** Credits that pay it all need no provider, nor does a place that costs nothing. */
    pay(order: EnrolmentOrder, by: Way) {
      const isUseWallet = by === 'credits'
      create(order, { typePayment: isUseWallet ? EnrolPaymentType.PAYPAL : by, isUseWallet, approve_method })
    },
  }
}
