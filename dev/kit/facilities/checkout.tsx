import { useEffect, useState } from 'react'
import { apiClient } from '@/api/client'
import { passwordDigest } from '@/api/passwordDigest'
import { TYPE_TEACHER } from '@/app/constants/codes'
import { configure } from '@/app/constants/config'
import { PaymentPage } from '@/app/platform/paymentPage'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { KVEmptyView } from '@/ui/KVEmptyView'
import type { FrameProps } from '../frames'

const phone = { language: 'eng', device_token: 'kit' } as const
const tutor = { email: 'karen@kelvora.example', password: passwordDigest('kelvora1') }

/** A tutor orders a listing plan. */
async function order() {
  configure('false')
  const { params: member } = await apiClient.login({ ...phone, ...tutor, type: TYPE_TEACHER, device_type: '1' })
  const plan = { course_type_id: '1', table_price_regular_course_id: '8' } as const
  const { params } = await apiClient.createPaypalPaymentPurchasePlan({ ...phone, ...plan, token: member.token })
  return params.links ?? ''
}

export function Checkout({ close }: FrameProps) {
  const [address, setAddress] = useState('')
  const [outcome, setOutcome] = useState('')
  useEffect(() => void order().then(setAddress), [])
  return (
    <ScreenFrame title="Payment page" back={close}>
      {outcome ? (
        <KVEmptyView message={outcome} />
      ) : (
        !!address && (
          <PaymentPage
            address={address}
            forgetful
            onResult={setOutcome}
            onStep={() => {}}
            onError={() => setOutcome('The page is missing')}
          />
        )
      )}
    </ScreenFrame>
  )
}
