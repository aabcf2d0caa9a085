import { device } from '@/app/platform/device'
import type { loginType } from '@/state/session/auth'

/** What a registration is opened with. Facebook and Apple tell who is coming. */
export type SignUp = {
  type_sign_up: (typeof loginType)['SIGN_UP_NORMAL' | 'SIGN_UP_FACEBOOK' | 'SIGN_UP_APPLE']
  /** The referral code of a link. */
  id?: string
  email?: string
  first_name?: string
  last_name?: string
  avatar_link?: string
  facebook_id?: string
  facebook_token?: string
  apple_id?: string
}
export type SignUpRoute = { route: { params: { params: SignUp } } }

/** Who it is by Facebook's or Apple's word. */
export const identityOf = ({ facebook_id, facebook_token, apple_id, avatar_link = '' }: SignUp) => ({
  device_type: device.typeCode,
  facebook_id,
  facebook_token,
  apple_id,
  avatar_link,
})
