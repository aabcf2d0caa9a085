import { useEffectEvent, useLayoutEffect, useRef } from 'react'
import type { PlanTransaction } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { PaymentPage } from '@/app/platform/paymentPage'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useBackPress } from '@/screens/shared/page/useBackPress'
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
  const navigation = useNavigation()
  const isOver = useRef(false)
  const step = useRef<'none' | 'page' | 'between'>('none')
  const end = (ending: Ending, plan?: PlanTransaction) => {
    if (isOver.current) return
    isOver.current = true
    onEnd(ending, plan)
  }
  const leave = () => end(step.current === 'between' ? 'unknown' : address ? 'left' : 'unreadable')
  const close = useEffectEvent(leave)
  // Before the provider's page is taken down, which looks as if it led to another.
  useLayoutEffect(() => {
    if (!address) close()
    return () => close()
  }, [address])
  const goBack = () => {
    if (step.current === 'between') leave()
    else navigation.goBack()
  }
  useBackPress(goBack)
  return (
    <ScreenFrame title={t.payment} back={goBack}>
      {!!address && (
        <PaymentPage
          address={address}
          forgetful={forgetful}
          onStep={isOnItsWay => {
            if (!isOnItsWay) step.current = 'page'
            else if (step.current === 'page') step.current = 'between'
          }}
          onResult={text => {
            const { ending, plan } = readResult(text)
            end(ending, plan)
          }}
          onError={() => end(step.current === 'none' ? 'unreadable' : 'unknown')}
        />
      )}
    </ScreenFrame>
  )
}
