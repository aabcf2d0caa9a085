import { apiClient } from '@/api/client'
import { API_SUCCESS } from '@/api/codes'
import type { Reply } from '@/api/endpoint'
import { strings } from '@/app/i18n'
import { failureText } from '../failureText'
import { requestFamily } from '../request'
import type { SignOutRequest, SignOutResult } from './auth'
import { PATIENCE } from './lostSession'

/** Signing out never fails: whatever the server answers, if anything, the phone forgets the user. */
async function leave(request: SignOutRequest): Promise<Reply<SignOutResult>> {
  const silence = new Promise<string>(end => setTimeout(() => end(strings.service_not_available), PATIENCE))
  const params = await Promise.race([apiClient.logOut(request).catch(failureText), silence])
  return { status: API_SUCCESS, params }
}

export const logOutStudent = requestFamily('acts', 'AUTH_LOGOUT_STUDENT', leave, { adds: apiClient.logOut.adds })
export const logOutTeacher = requestFamily('acts', 'AUTH_LOGOUT_TEACHER', leave, { adds: apiClient.logOut.adds })
