import { useState } from 'react'
import type { EnrolmentOrder, StampExchange } from '@/api/records'
import { EnrolPaymentType } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { NavigationService } from '@/app/navigation/service'
import { useNavigation } from '@/app/navigation/useNavigation'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { createPaymentEnrolClass, exChangeStamp } from '@/tasks'
import { useOutcomePages } from './useOutcomePages'
import { useReleaseLesson } from './useReleaseLesson'

const { PAYME, PAYPAL } = EnrolPaymentType
type Way = typeof PAYME | typeof PAYPAL | 'credits' | 'stamps'

/** Pays an enrolment, or leads on to where it is paid. One payment at a time. */
export function usePayment(approve_method: string) {
  const t = useStrings()
  const navigation = useNavigation()
  const releaseLesson = useReleaseLesson()
  const { showPaid } = useOutcomePages()
  const [way, setWay] = useState<Way>()

  const failure = (cause: string) => {
    setWay(undefined)
    showAlert(cause)
  }
  const [exchange] = useRequest(exChangeStamp, {
    success() {
      // Its page still offers the place.
      NavigationService.forget(SCREENS.CourseDetailStudent)
      navigation.replace(SCREENS.RedeemCourseSuccess)
    },
    failure,
  })
  const [create] = useRequest(createPaymentEnrolClass, {
    success(begun) {
      const { isUseWallet, links, payment_receipt } = begun
      setWay(undefined)
      if (isUseWallet) return showPaid()
      if (!links) {
        releaseLesson(begun)
        return showAlert(t.errorProcessing)
      }
      if (way === PAYME) navigation.navigate(SCREENS.RegisterLoadingStudent, { params: { links, payment_receipt } })
      else navigation.navigate(SCREENS.PaymentPaypalStudent)
    },
    failure,
  })

  return {
    isPaying: way !== undefined,
    payByStamps(request: StampExchange) {
      setWay('stamps')
      exchange(request)
    },
    /** Credits that pay it all need no provider, nor does a place that costs nothing. */
    pay(order: EnrolmentOrder, by: Exclude<Way, 'stamps'>) {
      setWay(by)
      const isUseWallet = by === 'credits'
      create(order, { typePayment: isUseWallet ? PAYPAL : by, isUseWallet, approve_method })
    },
  }
}
