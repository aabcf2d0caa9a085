import { strings } from '@/app/i18n'
import { startAnew, tutorRules } from './tutorForm'

const filled = {
  email: 'mei@kelvora.example',
  last_name: 'Ho',
  first_name: '',
  company_name: 'Bright Minds',
  contact_name: 'Mei',
  password: 'kelvora1',
  confirm_password: 'kelvora1',
  phone: '91234567',
}
const t = strings

test.each([
  ['nothing', {}, {}],
  ['a blank password, but not its length', { password: '        ' }, { password: t.please_input_password }],
  [
    'two passwords before a short one, under the first',
    { password: 'short' },
    { password: t.password_and_confirmation_password_do_not_match },
  ],
  ['a short password', { password: 'short', confirm_password: 'short' }, { password: t.min_password_8_characters }],
  [
    'what is no address or number',
    { email: 'mei@kelvora', phone: '9123456' },
    { email: t.invalid_email_format, phone: t.please_input_8_digit_phone_number },
  ],
])('a new account is told of %s', (_, typed, told) => {
  const broken = tutorRules({ ...filled, ...typed }, 'SIGN_UP_NORMAL', t).filter(({ wrong }) => wrong)
  expect(Object.fromEntries(broken.reverse().map(({ field, text }) => [field, text]))).toEqual(told)
})

test.each([
  ['SIGN_UP_FACEBOOK', ['company_name']],
  ['SIGN_UP_APPLE', ['last_name']],
] as const)('%s needs %j', (kind, fields) => {
  const nameless = { ...filled, last_name: '', company_name: '', password: '', phone: '' }
  const broken = tutorRules(nameless, kind, t).filter(({ wrong }) => wrong)
  expect(broken.map(({ field }) => field)).toEqual(fields)
})

test("Facebook tells a person's names and an e-mail, but no company's name", () => {
  const told = { email: filled.email, last_name: 'Ho', first_name: 'Mei' }
  expect(startAnew({ type_sign_up: 'SIGN_UP_FACEBOOK', ...told })).toMatchObject({ ...told, company_name: '' })
})
