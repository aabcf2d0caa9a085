import { useState } from 'react'
import { useStore } from 'react-redux'
import type { PlanTransaction } from '@/api/records'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { CheckoutPage } from './CheckoutPage'
import type { Ending } from './readResult'
import { takePaidPlan } from '@/screens/shared/payment/takePaidPlan'
import type { RootState } from '@/state/slices'
import { useSlice } from '@/state/useSlice'

/** A tutor pays a listing plan on PayPal's page, and goes on with the course. */
export function PlanCheckoutScreen() {
  const navigation = useNavigation()
  const store = useStore<RootState>()
  const { paymentPurchasePlanResponse } = useSlice('createPaymentPurchasePlan')
  const [ordered] = useState(paymentPurchasePlanResponse || undefined)

  const goOn = (ending: Ending, paid: PlanTransaction | undefined = ordered) => {
    if (ending === 'left') return
    if (ending !== 'paid' || !paid)
      return navigation.replace(SCREENS.PaymentPaypalFail, { params: { isStudent: false } })
    navigation.replace(takePaidPlan(store, paid), { is_payment: true })
  }
  return <CheckoutPage address={ordered?.links} forgetful onEnd={goOn} />
}
