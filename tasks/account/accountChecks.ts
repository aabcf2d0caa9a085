import { apiClient } from '@/api/client'
import {
  API_SUCCESS_AND_DONT_EXIST_FACEBOOK_ACCOUNT,
  API_SUCCESS_AND_NOT_EXIST_APPLE_ACCOUNT,
  API_SUCCESS_BUT_ALREADY_ACCOUNT,
} from '@/api/codes'
import type { FacebookProfile } from '@/api/records'
import { requestFamily, wholeReply, type Sent } from '@/state/request'

/** Whether an account exists already. Both answers are a success; the `status` in it tells which. */
export const checkUserExist = requestFamily('reads', 'CHECK_USER_EXIST', apiClient.checkUserExist, {
  isForStrangers: true,
  accepts: [API_SUCCESS_BUT_ALREADY_ACCOUNT],
  shape: wholeReply,
})
export const checkExistFacebookAccount = requestFamily(
  'reads',
  'CHECK_EXIST_FACEBOOK_ACCOUNT',
  apiClient.checkExistFacebookAccount,
  {
    isForStrangers: true,
    accepts: [API_SUCCESS_AND_DONT_EXIST_FACEBOOK_ACCOUNT],
    shape: (_, { type, objInfo }: Sent<object, { objInfo: FacebookProfile }>, { status }) => ({
      status,
      type,
      objInfo,
    }),
  },
)
export const checkExistAppleAccount = requestFamily(
  'reads',
  'CHECK_EXIST_APPLE_ACCOUNT',
  apiClient.checkExistAppleAccount,
  {
    isForStrangers: true,
    accepts: [API_SUCCESS_AND_NOT_EXIST_APPLE_ACCOUNT],
    shape: (_, { type, request: { apple_id } }, { status }) => ({ status, type, apple_id }),
  },
)
