import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/ScreenFrame'
import { useOwnAnswer } from '@/screens/shared/useOwnAnswer'
import { getPaymentMethod } from '@/tasks/money'
import { PayoutForm } from './PayoutForm'

/** Where a tutor's income goes. Until the server has told the account, there is nothing to change. */
export function PayoutScreen() {
  const t = useStrings()
  const { answer, loading } = useOwnAnswer(getPaymentMethod, {})
  return answer ? <PayoutForm stored={answer} /> : <ScreenFrame title={t.paymentMethod} loading={loading} />
}
