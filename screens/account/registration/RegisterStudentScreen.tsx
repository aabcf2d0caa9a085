import { useEffect } from 'react'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { FormRows } from '@/screens/shared/form/FormRows'
import { missing, useForm } from '@/state/form'
import { loginType } from '@/state/session/auth'
import { useSlice } from '@/state/useSlice'
import { noPreferences } from '../preferences/preferences'
import { profileFields } from '../profile/profileRules'
import { accountRows, accountRules } from './accountForm'
import { firstPreferences } from './firstPreferences'
import { RegistrationPage } from './RegistrationPage'
import type { SignUpRoute } from './signUp'
import { typedPassword } from './typedPassword'
import { useRegistration } from './useRegistration'

/** A new student says who they are; what they like is asked on the next page. */
export function RegisterStudentScreen({ route }: SignUpRoute) {
  const t = useStrings()
  const navigation = useNavigation()
  const opened = route.params.params
  const isNormal = opened.type_sign_up === loginType.SIGN_UP_NORMAL
  const { teacher } = useSlice('auth')
  const { email, last_name, first_name, phone } = profileFields((isNormal && teacher) || opened)

  const form = useForm(
    { email, last_name, first_name, password: '', confirm_password: '', phone, referral_code: opened.id ?? '' },
    {
      rules: values =>
        isNormal
          ? [
              ...missing(values, { last_name: t.please_input_lastname, first_name: t.please_input_firstname }),
              ...accountRules(values, t),
            ]
          : [],
      onSubmit: values => check(values),
    },
  )
  const { check, checking, consent } = useRegistration({
    opened,
    form,
    goOn(alreadyAccount) {
      const { password, confirm_password: _, ...details } = form.current()
      typedPassword.keep(password)
      navigation.navigate(SCREENS.RegisterStudentStepTwo, { params: { ...opened, ...details, alreadyAccount } })
    },
  })
  const forget = () => {
    typedPassword.keep('')
    firstPreferences.keep(noPreferences)
  }
  useEffect(() => forget, [])

  return (
    <RegistrationPage form={form} consent={consent} button={t.student_register_account} loading={checking}>
      <FormRows
        form={form}
        border={false}
        rows={accountRows(
          [
            { name: 'last_name', label: t.lastName, readOnly: !isNormal, testID: 'txtLastName' },
            { name: 'first_name', label: t.firstName, readOnly: !isNormal, testID: 'txtFirstName' },
          ],
          isNormal,
          t,
        )}
      />
    </RegistrationPage>
  )
}
