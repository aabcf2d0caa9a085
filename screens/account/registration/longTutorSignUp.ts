import type { WrittenResume } from '@/screens/shared/resume/resumeDraft'

/** What the first step of a tutor's longer registration hands on. The password goes by way of `typedPassword`. */
export type LongSignUp = {
  isRegisterFacebook?: boolean
  facebook_id?: string
  facebook_token?: string
  first_name: string
  last_name: string
  email: string
  phone: string
  referral_code?: string
}
export type LongSignUpWithResume = LongSignUp &
  Pick<WrittenResume, 'education' | 'award' | 'certification' | 'teacher_experience'>
