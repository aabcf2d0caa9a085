import { useEffect, useEffectEvent, useState } from 'react'
import type { PaymentMethodOption, PublishedVersion } from '@/api/records'
import { isPublish } from '@/app/rules/version'
import { checkNull } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { device } from '@/app/platform/device'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { getPaymentMethod, getVersion } from '@/tasks'

/** What can be paid with. An app newer than the published one takes no money; which one that is the server tells. */
export function usePaymentOffer() {
  const t = useStrings()
  const [version, setVersion] = useState<string>()
  const [methods, setMethods] = useState<PaymentMethodOption[]>([])
  const [isAsking, setAsking] = useState(true)

  const [askMethods] = useRequest(getPaymentMethod, {
    success({ payment_method }) {
      setAsking(false)
      setMethods(payment_method)
    },
    failure: () => setAsking(false),
  })
  const success = (published: PublishedVersion | undefined) => {
    setVersion(published?.number)
    askMethods({ flag: true, published: isPublish(published?.number) })
  }
  const [ask] = useRequest(getVersion, {
    success,
    failure(cause) {
      setAsking(false)
      showAlert(cause)
    },
  })
  const [askAgain] = useRequest(getVersion, { success, failure: () => setAsking(false) })

  const question = () => ({ type_id: device.isIos ? ('7' as const) : ('6' as const) })
  const begin = useEffectEvent(() => ask(question()))
  useEffect(() => begin(), [])

  return {
    isAsking,
    methods,
    isKnown: !checkNull(version),
    takesMoney: isPublish(version),
    /** For a press after a failure. */
    retry() {
      setAsking(true)
      showAlert(t.service_not_available)
      askAgain(question())
    },
  }
}
