import { useStrings } from '@/app/i18n'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { WaitingPage } from '@/screens/shared/page/WaitingPage'
import { getPayoutSetting } from '@/tasks'
import { PayoutForm } from './PayoutForm'

/** Where a tutor's income goes. Until the server has told the account, there is nothing to change. */
export function PayoutScreen() {
  const t = useStrings()
  const setting = useAnswer(getPayoutSetting, {}, { once: true })
  return setting.answer ? (
    <PayoutForm stored={setting.answer} />
  ) : (
    <WaitingPage title={t.paymentMethod} from={setting} />
  )
}
