import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { PROGRESSING } from '@/api/codes'
import { PRIVATE_COURSE } from '@/app/constants/codes'
import { savePrevsPaymentPrivate } from '@/state/slices/local'
import { useSlice } from '@/state/useSlice'
import { CheckoutPage } from './CheckoutPage'
import type { Ending } from './readResult'
import { useCookiesOfOthers } from './useCookiesOfOthers'
import { useOutcomePages } from './useOutcomePages'
import { useReleaseLesson } from './useReleaseLesson'

type Provider = {
  /** After these the server must be told to free a private lesson. */
  freeing: readonly Ending[]
  /** The phone remembers a payment for a private lesson that has been begun. */
  isRemembered?: boolean
}

/** An enrolment is paid on its provider's page. */
const studentCheckout = ({ freeing, isRemembered }: Provider) =>
  function StudentCheckoutScreen() {
    const dispatch = useDispatch()
    const releaseLesson = useReleaseLesson()
    const { showPaid, showFailed, showUnderWay } = useOutcomePages()
    const { paymentEnrolClassResponse } = useSlice('createPaymentEnrolClass')
    // The payment that the page was opened for, whichever is begun later.
    const [begun] = useState(paymentEnrolClassResponse || undefined)
    const forgetful = useCookiesOfOthers()

    useEffect(() => {
      if (!isRemembered || begun?.course_type_id !== PRIVATE_COURSE) return
      const { payment_receipt: id = '', course_class_id = '' } = begun
      dispatch(savePrevsPaymentPrivate({ id, status: PROGRESSING, course_class_id }))
    }, [dispatch, begun])

    const goOn = (ending: Ending) => {
      if (freeing.includes(ending)) releaseLesson(begun)
      if (ending === 'paid') showPaid()
      else if (ending === 'unknown') showUnderWay()
      else if (ending !== 'left') showFailed()
    }
    return forgetful !== undefined && <CheckoutPage address={begun?.links} forgetful={forgetful} onEnd={goOn} />
  }

// What PayPal itself refuses the server knows.
export const PaypalCheckoutScreen = studentCheckout({ freeing: ['unreadable', 'left'] })
export const PaymeCheckoutScreen = studentCheckout({
  freeing: ['unpaid', 'unreadable', 'left'],
  isRemembered: true,
})
