import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getPayoutSetting } from '@/tasks'
import { PayoutForm } from './PayoutForm'

/** Where a tutor's income goes. Until the server has told the account, there is nothing to change. */
export function PayoutScreen() {
  const t = useStrings()
  const { answer, loading } = useAnswer(getPayoutSetting, {}, { once: true })
  return answer ? <PayoutForm stored={answer} /> : <ScreenFrame title={t.paymentMethod} loading={loading} />
}
