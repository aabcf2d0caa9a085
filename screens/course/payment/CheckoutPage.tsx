import { useEffect, useEffectEvent, useRef } from 'react'
import type { PlanTransaction } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { PaymentPage } from '@/app/platform/paymentPage'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { readResult, type Ending } from './readResult'

type Props = {
  /** The provider's page, as the reply to the order named it. */
  address: string | undefined
  /** Begins without the cookies that earlier checkouts have left. */
  forgetful?: boolean
  /** Called once. Leads on, unless the page was `left`. */
  onEnd: (ending: Ending, plan?: PlanTransaction) => void
}

/** A payment on a provider's own page. */
export function CheckoutPage({ address, forgetful, onEnd }: Props) {
  const t = useStrings()
  const isOver = useRef(false)
  const end = (ending: Ending, plan?: PlanTransaction) => {
    if (isOver.current) return
    isOver.current = true
    onEnd(ending, plan)
  }
  const leave = useEffectEvent(() => end(address ? 'left' : 'missing'))
  useEffect(() => {
    if (!address) leave()
    return () => leave()
  }, [address])
  return (
    <ScreenFrame title={t.payment}>
      {!!address && (
        <PaymentPage
          address={address}
          forgetful={forgetful}
          onResult={text => {
            const { ending, plan } = readResult(text)
            end(ending, plan)
          }}
          onError={() => end('missing')}
        />
      )}
    </ScreenFrame>
  )
}
