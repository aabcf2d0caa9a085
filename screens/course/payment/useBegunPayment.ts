import { useState } from 'react'
import { useSlice } from '@/state/useSlice'

/** The payment that a page was opened to go on with, whichever is begun later. */
export function useBegunPayment() {
  const { paymentEnrolClassResponse } = useSlice('createPaymentEnrolClass')
  const [begun] = useState(paymentEnrolClassResponse || undefined)
  return begun
}
