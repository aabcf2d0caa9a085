import { strings } from '@/app/i18n'
import { profileFields, profileRules } from './profileRules'

const whole = { last_name: 'Wong', phone: '91234567', email: 'alex@kelvora.example' }

test.each([
  ['a whole profile', whole, {}, []],
  ['nothing, with an e-mail account', {}, {}, ['last_name', 'phone', 'email']],
  ['nothing, with Facebook', { phone: null, email: null }, { facebook: 'fb-1' }, ['last_name']],
  ['a name alone, with Apple', { last_name: 'Wong' }, { apple_id: 'apple-1' }, []],
  ['a short phone number', { ...whole, phone: '9123456' }, {}, ['phone']],
  ['an e-mail without a host', { ...whole, email: 'alex@' }, {}, ['email']],
])('of %s, the form refuses what it must', (_, member, account, refused) => {
  const broken = profileRules(profileFields(member), account, strings).filter(({ wrong }) => wrong)
  expect([...new Set(broken.map(({ field }) => field))]).toEqual(refused)
})
