import { apiClient } from '@/api/client'
import { API_SUCCESS } from '@/api/codes'
import type { Reply } from '@/api/endpoint'
import { failureText } from '../failureText'
import { requestFamily } from '../request'
import type { SignOutRequest, SignOutResult } from './auth'

/** Signing out never fails: whatever the server answers, the phone forgets the user. */
async function leave(request: SignOutRequest): Promise<Reply<SignOutResult>> {
  const params = await apiClient.logOut(request).catch(failureText)
  return { status: API_SUCCESS, params }
}

export const logOutStudent = requestFamily('acts', 'AUTH_LOGOUT_STUDENT', leave, { adds: apiClient.logOut.adds })
export const logOutTeacher = requestFamily('acts', 'AUTH_LOGOUT_TEACHER', leave, { adds: apiClient.logOut.adds })
