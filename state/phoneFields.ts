import type { Added, BaseRequest } from '@/api/endpoint'
import type { RoleCode } from '@/app/constants/codes'
import { roleOf } from './roles'
import type { RootState } from './slices'

/** The fields that the phone adds; without a role nobody's session. */
export const phoneFields = (
  { i18n, getTokenFirebase, auth }: RootState,
  role?: RoleCode,
  adds: readonly Added[] = [],
): BaseRequest => {
  const member = role && auth[roleOf(role).name]
  return {
    language: i18n.lang,
    device_token: getTokenFirebase.token,
    ...(adds.includes('token') && { token: member ? member.token : '' }),
    ...(adds.includes('type') && { type: role }),
  }
}
