import { useState } from 'react'
import { passwordDigest } from '@/api/passwordDigest'
import { TYPE_TEACHER } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { FormRows } from '@/screens/shared/form/FormRows'
import { newTutor } from '@/screens/shared/signIn/newTutor'
import { useForm } from '@/state/form'
import { loginType } from '@/state/session/auth'
import { loginTeacher } from '@/state/session/signIn'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { registerTeacher } from '@/tasks'
import { profileFields } from '../profile/profileRules'
import { accountRows } from './accountForm'
import { RegistrationPage } from './RegistrationPage'
import { identityOf, type SignUpRoute } from './signUp'
import { nameRows, startAnew, tutorNames, tutorRules, type TutorKind } from './tutorForm'
import { TutorKinds } from './TutorKinds'
import { useOtherToken } from './useOtherToken'
import { useRegistration } from './useRegistration'

/** A new tutor registers as a person or as a company. */
export function RegisterTeacherScreen({ route }: SignUpRoute) {
  const t = useStrings()
  const otherToken = useOtherToken()
  const opened = route.params.params
  const { type_sign_up, id: invitation = '' } = opened
  const isNormal = type_sign_up === loginType.SIGN_UP_NORMAL
  const { student } = useSlice('auth')
  const [kind, setKind] = useState<TutorKind>('person')

  const { email, last_name, first_name, phone } = profileFields((isNormal && student) || opened)
  const known = { email, last_name, first_name, phone }
  const form = useForm(
    { ...startAnew(opened), ...known, referral_code: invitation },
    { rules: values => tutorRules(values, type_sign_up, t), onSubmit: values => check(values) },
  )
  const press = (pressed: 'person' | 'company') => {
    const { referral_code } = form.current()
    if (pressed === 'person' || kind === 'person') form.fill({ ...startAnew(opened), referral_code })
    setKind(pressed === kind ? undefined : pressed)
  }

  const [register, registering] = useRequest(registerTeacher, { failure: form.refuse })
  const [signUp, signingUp] = useRequest(loginTeacher, { failure: form.refuse })
  const { check, checking, consent } = useRegistration({
    opened,
    form,
    goOn(alreadyAccount) {
      const { email, phone, password, confirm_password, referral_code, ...names } = form.current()
      const details = { ...newTutor, ...tutorNames(kind, names), email, phone }
      const account = { token: otherToken(alreadyAccount), ...details, ...(referral_code && { referral_code }) }
      if (!isNormal)
        return signUp({ ...account, ...identityOf(opened), type: TYPE_TEACHER }, { signInBy: type_sign_up })
      const digests = { password: passwordDigest(password), confirm_password: passwordDigest(confirm_password) }
      register({ ...account, ...digests, type: TYPE_TEACHER, bank_information: [] })
    },
  })
  return (
    <RegistrationPage form={form} consent={consent} button={t.next} loading={checking || registering || signingUp}>
      <TutorKinds chosen={kind} onPress={press} />
      <FormRows form={form} rows={accountRows(nameRows(kind, type_sign_up, t), isNormal, t)} />
    </RegistrationPage>
  )
}
