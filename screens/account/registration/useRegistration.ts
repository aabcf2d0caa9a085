import { useEffect, useEffectEvent } from 'react'
import { API_SUCCESS_BUT_ALREADY_ACCOUNT } from '@/api/codes'
import { useNavigation } from '@/app/stack/useNavigation'
import { useConsent } from '@/screens/shared/form/ConsentLine'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import type { Form } from '@/state/form'
import { useQuestion } from '@/state/useQuestion'
import { checkUserExist } from '@/tasks'
import type { SignUp } from './signUp'
import { useOtherToken } from './useOtherToken'

type Details = { email: string; last_name: string; first_name: string; phone: string; referral_code: string }
type Options = {
  opened: SignUp
  form: Form<Details> & { refuse: (cause: string) => void }
  /** The account may be opened; `alreadyAccount` tells that the e-mail has one on the other side. */
  goOn: (alreadyAccount: boolean) => void
}

/** What both sides' forms do at a press: they ask for the consent, then the server whether the account may be opened. */
export function useRegistration({ opened, form, goOn }: Options) {
  const { id: invitation = '', facebook_id } = opened
  const otherToken = useOtherToken()
  const navigation = useNavigation()
  const { isGiven, consent } = useConsent()

  // A form that is open already takes the code of the newest link.
  const fillIn = useEffectEvent((referral_code: string) => form.change({ referral_code }))
  useEffect(() => {
    if (invitation) fillIn(invitation)
  }, [invitation])
  // It takes the name from Facebook, too, which nobody can type.
  const takeName = useEffectEvent(() => {
    const { last_name = '', first_name = '', email } = opened
    form.change({ last_name, first_name, ...(email && { email }) })
  })
  useEffect(() => {
    if (facebook_id) takeName()
  }, [facebook_id])

  const ask = useQuestion(checkUserExist, form.refuse)
  const [wait, checking] = useWaiting()
  async function check({ email, phone, referral_code }: Details) {
    const account = { token: otherToken(false), email, phone }
    // A link's own code is not asked about.
    const reply = await ask({ ...account, ...(referral_code !== invitation && { referral_code }) })
    if (reply && navigation.isFocused()) goOn(reply.status === API_SUCCESS_BUT_ALREADY_ACCOUNT)
  }
  return { check: (details: Details) => void (isGiven() && wait(check(details))), checking, consent }
}
