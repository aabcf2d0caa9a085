import { apiClient } from '@/api/client'
import { API_SUCCESS } from '@/api/codes'
import type { Reply } from '@/api/endpoint'
import { google } from '@/app/platform/google'
import { failureText } from '../failureText'
import { requestFamily } from '../request'
import { onEvery } from '../tasks'
import type { SignOutRequest, SignOutResult } from './auth'
import { clearUser } from './lostSession'

/** Signing out never fails: whatever the server answers, the phone forgets the user. */
async function leave(request: SignOutRequest): Promise<Reply<SignOutResult>> {
  const params = await apiClient.logOut(request).catch(failureText)
  return { status: API_SUCCESS, params }
}

export const logOutStudent = requestFamily('acts', 'AUTH_LOGOUT_STUDENT', leave, { adds: apiClient.logOut.adds })
export const logOutTeacher = requestFamily('acts', 'AUTH_LOGOUT_TEACHER', leave, { adds: apiClient.logOut.adds })

/** The member's own Google calendar isn't the next one's. */
async function leaveGoogle() {
  if (await google.isSignedIn()) await google.signOut()
}
const departures = [logOutStudent.types, logOutTeacher.types].map(({ SUCCESS }) => SUCCESS)
export const signOutFollowUps = [...departures, clearUser.student().type, clearUser.teacher().type].map(type =>
  onEvery(type, leaveGoogle),
)
