import type { MemberRole, ProfileChange } from '@/api/records'
import { checkNull, validateEmail } from '@/app/constants/utils'
import type { Strings } from '@/app/i18n'
import { missing } from '@/state/form'

/** What a member can change; an account made through Facebook or Apple may have come without some of it. */
export const profileFields = (member: Partial<Record<keyof ProfileChange, string | null>>): ProfileChange => ({
  last_name: member.last_name ?? '',
  first_name: member.first_name ?? '',
  phone: member.phone ?? '',
  email: member.email ?? '',
  gender: member.gender ?? '',
  dob: member.dob ?? '',
})

/** Who signs in with Facebook or Apple needs no phone and no e-mail. */
export function profileRules(values: ProfileChange, member: Partial<MemberRole>, t: Strings) {
  const { facebook, apple_id, teacher_type } = member
  const { phone, email } = values
  const always = missing(values, {
    last_name: teacher_type === '1' ? t.please_input_company_name : t.please_input_lastname,
  })
  if (!checkNull(facebook) || !checkNull(apple_id)) return always
  return [
    ...always,
    ...missing(values, { phone: t.please_input_mobile, email: t.please_input_email }),
    { field: 'phone' as const, wrong: phone.length !== 8, text: t.please_input_8_digit_phone_number },
    { field: 'email' as const, wrong: !validateEmail(email), text: t.invalid_email_format },
  ]
}
