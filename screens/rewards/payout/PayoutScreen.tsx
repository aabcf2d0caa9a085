import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getPayoutSetting } from '@/tasks'
import { PayoutForm } from './PayoutForm'

/** Where a tutor's income goes. Until the server has told the account, there is nothing to change. */
export function PayoutScreen() {
  const t = useStrings()
  const setting = useAnswer(getPayoutSetting, {}, { once: true })
  return setting.answer ? (
    <PayoutForm stored={setting.answer} />
  ) : (
    <ScreenFrame title={t.paymentMethod} from={setting} scroll />
  )
}
