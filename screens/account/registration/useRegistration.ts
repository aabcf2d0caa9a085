import { useEffect, useEffectEvent } from 'react'
import { API_SUCCESS_BUT_ALREADY_ACCOUNT } from '@/api/codes'
import { useNavigation } from '@/app/navigation/useNavigation'
import { useConsent } from '@/screens/shared/form/ConsentLine'
import type { Form } from '@/state/form'
import { useRequest } from '@/state/useRequest'
import { checkUserExist } from '@/tasks'
import type { SignUp } from './signUp'
import { useAccountBase } from './useAccountBase'

type Details = { email: string; phone: string; referral_code: string }
type Options = {
  opened: SignUp
  form: Form<Details> & { refuse: (cause: string) => void }
  /** The account may be opened; `alreadyAccount` tells that the e-mail has one on the other side. */
  goOn: (alreadyAccount: boolean) => void
}

/** What both sides' forms do at a press: they ask for the consent, then the server whether the account may be opened. */
export function useRegistration({ opened: { id: invitation = '' }, form, goOn }: Options) {
  const accountBase = useAccountBase()
  const navigation = useNavigation()
  const { isGiven, consent } = useConsent()

  // A form that is open already takes the code of the newest link.
  const fillIn = useEffectEvent((referral_code: string) => form.change({ referral_code }))
  useEffect(() => {
    if (invitation) fillIn(invitation)
  }, [invitation])

  const [ask, checking] = useRequest(checkUserExist, {
    success: ({ status }) => navigation.isFocused() && goOn(status === API_SUCCESS_BUT_ALREADY_ACCOUNT),
    failure: form.refuse,
  })
  const check = ({ email, phone, referral_code }: Details) => {
    if (!isGiven()) return
    const account = { ...accountBase(false), email, phone }
    // A link's own code is not asked about.
    ask({ ...account, ...(referral_code !== invitation && { referral_code }) })
  }
  return { check, checking, consent }
}
