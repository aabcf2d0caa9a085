import { checkNull, validateEmail } from '@/app/constants/utils'
import type { Strings } from '@/app/i18n'
import type { FormRow } from '@/screens/shared/form/formRow'
import { missing } from '@/state/form'

export const noAccount = { email: '', password: '', confirm_password: '', phone: '' }

/** What an account with a password asks for on either side, beside the names. */
export const accountRules = (values: typeof noAccount, t: Strings) => [
  ...missing(values, {
    email: t.please_input_email_address,
    password: t.please_input_password,
    confirm_password: t.please_input_confirm_password,
    phone: t.please_input_phone_number,
  }),
  { field: 'email' as const, wrong: !validateEmail(values.email), text: t.invalid_email_format },
  {
    field: 'password' as const,
    wrong: !checkNull(values.confirm_password) && values.password !== values.confirm_password,
    text: t.password_and_confirmation_password_do_not_match,
  },
  { field: 'password' as const, wrong: values.password.length < 8, text: t.min_password_8_characters },
  { field: 'phone' as const, wrong: values.phone.length < 8, text: t.please_input_8_digit_phone_number },
]

/** The fields of a new account on either side, around the names that the side asks for. */
export const accountRows = <Name extends string>(
  names: FormRow<Name>[],
  hasPassword: boolean,
  t: Strings,
): (FormRow<Name | keyof typeof noAccount | 'referral_code'> | false)[] => [
  { name: 'email', label: t.email, kind: 'email', testID: 'txtEmail' },
  ...names,
  hasPassword && { name: 'password', label: t.password, kind: 'newPassword', testID: 'txtPassword' },
  hasPassword && { name: 'confirm_password', label: t.confirm_password, kind: 'newPassword', testID: 'txtPassword' },
  { name: 'phone', label: t.phone_number_register, kind: 'phone', testID: 'txtPhone' },
  { name: 'referral_code', label: t.referral_code },
]
