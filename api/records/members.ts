import type { RoleCode } from '@/app/constants/codes'
import type { Picture } from '@/app/constants/pictures'
import type { FacebookProfile as FacebookAccount } from '@/app/platform/facebook'
import type { CheckOption, Numeric } from './shared'

/** "0" is a person, "1" a company, whose `last_name` is the company's name. */
export type TeacherType = '0' | '1'

/** The signed-in user of one role, as the sign-in reply gave it. */
export type SessionMember = {
  id: string
  token: string
  email: string
  first_name: string
  last_name: string
  phone: string
  dob: string
  gender: string
  image?: string
  teacher_type?: TeacherType
}

export type MemberProfile = {
  Member?: {
    total_stamp?: number
    number_of_registered_course?: number
    total_amount?: Numeric
    paid?: Numeric
    not_paid?: Numeric
  }
  MemberRole?: MemberRole[]
  MemberImage?: Picture[]
  teacher_review?: { teacher_review_total_stars: number }
}
export type MemberRole = {
  first_name: string
  last_name: string
  full_name: string
  email: string
  phone: string
  gender: string
  dob: string
  referral_code: string
  wallet?: Numeric
  teacher_type?: TeacherType
  facebook?: string
  apple_id?: string
}

/** Both are JSON texts of id lists. */
export type Interests = { category_interest: string; district_interest: string }
export type MemberInterests = { Member?: Interests }

export type Gender = { id: number; value: string }
export type GenderOption = CheckOption<Gender, number>
export type AppLanguage = { alias: string; name: string }
export type AppLanguageOption = CheckOption<AppLanguage>

/** The outcome of a social account check: `status` tells whether the account exists, `type` who asked. */
export type ExistCheck<Identity> = { status: number; type?: RoleCode } & Identity
export type FacebookCheck = ExistCheck<{ objInfo: FacebookProfile }>
export type AppleCheck = ExistCheck<{ apple_id: string }>
export type FacebookProfile = FacebookAccount & { accessToken: string }

/** "2" is iOS, "1" any other system. */
export type DeviceType = '1' | '2'

type SignUpDetails = Interests & {
  email: string
  phone: string
  referral_code: string
  avatar_link: string
  teacher_type: TeacherType
  payment_id: string
  bank_account: string
  bank_information: string | []
  number_pic: number
  picture: unknown[]
} & Record<'education' | 'award' | 'certification' | 'teacher_experience', unknown[] | string>

/** A sign-in of any kind. Passwords travel as their MD5 digest; a social sign-up brings the account's details along. */
export type SignIn = { type: RoleCode; device_type: DeviceType } & Partial<
  SignUpDetails &
    Record<
      'password' | 'facebook_id' | 'facebook_token' | 'apple_id' | 'apple_token' | 'first_name' | 'last_name',
      string
    >
>
/** A student's `type` is the number. */
export type Registration = Partial<SignUpDetails> & {
  type: 1 | '2'
  first_name: string
  last_name: string
  email: string
  phone: string
  password: string
  confirm_password?: string
}
export type PasswordChange = { current_password: string; new_password: string }
export type AccountQuestion = { email: string; phone: string; referral_code?: string }

/** A sign-out for a referral link gets these back, to go on to the registration. */
export type Referral = { referral_code?: string; is_redirect?: true; is_redirect_page?: string }
export type ProfileChange = Pick<MemberRole, 'email' | 'first_name' | 'last_name' | 'phone' | 'gender' | 'dob'>

/** The details of a class that a student shares with the marketplace. */
export type SharedClassForm = {
  school_title: string
  course_title: string
  course_category_id: string
  region_id: string
  district_id: string
  address: string
  phone: string
  email: string
  date_start: string
  no_of_lession: number
  number_pic: number
}
