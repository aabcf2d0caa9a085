import type { Strings } from '@/app/i18n'
import { missing } from '@/state/form'
import { loginType } from '@/state/session/auth'
import { accountRules, noAccount } from './accountForm'
import type { SignUp } from './signUp'

/** A tutor registers as one of these; both can be off. */
export type TutorKind = 'person' | 'company' | undefined

const { SIGN_UP_APPLE, SIGN_UP_FACEBOOK } = loginType
const untouched = { ...noAccount, last_name: '', first_name: '', company_name: '', contact_name: '' }
type Typed = typeof untouched

/** Either kind starts anew, with what Facebook or Apple told. */
export function startAnew({ type_sign_up, email = '', last_name = '', first_name = '' }: SignUp): Typed {
  const company = type_sign_up === SIGN_UP_APPLE && { company_name: last_name, contact_name: first_name }
  return { ...untouched, email, last_name, first_name, ...company }
}

/** Only fields on screen count, so the names of both kinds can be asked for. */
export function tutorRules(values: Typed, type: SignUp['type_sign_up'], t: Strings) {
  if (type === SIGN_UP_FACEBOOK) return missing(values, { company_name: t.please_input_company_name })
  const name = missing(values, { last_name: t.please_input_lastname })
  if (type === SIGN_UP_APPLE) return name
  return [
    ...name,
    ...missing(values, {
      company_name: t.please_input_company_name,
      contact_name: t.please_input_contact_person_name,
    }),
    ...accountRules(values, t),
  ]
}

const fieldsOf = {
  person: [
    { name: 'last_name', label: 'englishFullName', testID: 'txtLastName' },
    { name: 'first_name', label: 'chineseFullName', testID: 'txtFirstName' },
  ],
  company: [
    { name: 'company_name', label: 'company_name', testID: 'txtLastName' },
    { name: 'contact_name', label: 'contact_person_name', testID: 'txtFirstName' },
  ],
} as const
/** The names that a kind asks for; Facebook's own stay as they are. */
export const nameRows = (kind: TutorKind, type: SignUp['type_sign_up'], t: Strings) =>
  (kind ? fieldsOf[kind] : []).map(row => ({
    ...row,
    label: t[row.label],
    readOnly: type === SIGN_UP_FACEBOOK && kind === 'person',
  }))

/** A company's name goes where a person's family name does. */
export const tutorNames = (
  kind: TutorKind,
  { last_name, first_name, company_name, contact_name }: Omit<Typed, keyof typeof noAccount>,
) =>
  kind === 'company'
    ? ({ last_name: company_name, first_name: contact_name, teacher_type: '1' } as const)
    : ({ last_name, first_name, teacher_type: '0' } as const)
