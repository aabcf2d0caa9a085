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
import { useOutcomePages } from './useOutcomePages'
import { useReleaseLesson } from './useReleaseLesson'

type Way = 'PAYME' | 'PAYPAL' | 'credits'

/** Pays an enrolment, or leads on to where it is paid. */
export function usePayment(approve_method: string) {
  const t = useStrings()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const releaseLesson = useReleaseLesson()
  const { showPaid } = useOutcomePages()

  /** Of the orders that the wallet app was opened for. */
  const receipts = useRef<(string | undefined)[]>([])
  useOutcomes(({ type, request }) => {
    const isPaid =
      type === getPaymeStatus.types.SUCCESS && receipts.current.includes((request as EnrolPaymentReply).payment_receipt)
    if (!isPaid) return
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
      receipts.current.push(begun.payment_receipt)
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
