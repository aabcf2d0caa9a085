import { useState } from 'react'
import { useStore } from 'react-redux'
import type { PlanTransaction } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { takePaidPlan } from '@/screens/shared/payment/takePaidPlan'
import type { RootState } from '@/state/slices'
import { useSlice } from '@/state/useSlice'
import { CheckoutPage } from './CheckoutPage'
import type { Ending } from './readResult'

/** A tutor pays a listing plan on PayPal's page, and goes on with the course. */
export function PlanCheckoutScreen() {
  const t = useStrings()
  const navigation = useNavigation()
  const store = useStore<RootState>()
  const { paymentPurchasePlanResponse } = useSlice('createPaymentPurchasePlan')
  const [ordered] = useState(paymentPurchasePlanResponse || undefined)

  const goOn = (ending: Ending, paid: PlanTransaction | undefined = ordered) => {
    if (ending === 'left') return
    if (ending !== 'paid' || !paid) {
      const message = ending === 'unknown' ? t.transactions_in_progress : undefined
      return navigation.replace(SCREENS.PaymentPaypalFail, { params: { isStudent: false, message } })
    }
    navigation.replace(takePaidPlan(store, paid), { is_payment: true })
  }
  return <CheckoutPage address={ordered?.links} forgetful onEnd={goOn} />
}
