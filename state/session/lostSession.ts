import { call, put, select } from 'redux-saga/effects'
import { apiClient } from '@/api/client'
import type { BaseRequest } from '@/api/endpoint'
import { config } from '@/app/constants/config'
import { NavigationService } from '@/app/navigation/service'
import { actionTypes } from '../actionTypes'
import { baseRequest } from '../baseRequest'
import { roleOf, type Role } from '../roles'
import type { RootState } from '../slices'

export const clearUser = {
  student: () => ({ type: actionTypes.AUTH_STUDENT_CLEAR.CLEAR }),
  teacher: () => ({ type: actionTypes.AUTH_TEACHER_CLEAR.CLEAR }),
}
const memberId = ({ auth }: RootState, { memberId: field }: Role) => auth[field]

async function forceLogout(type: string | undefined, { language, device_token }: BaseRequest, member_id: string) {
  if (!type?.trim()) return
  try {
    await apiClient.forceLogout({ language, device_token, member_id, type: roleOf(type).type })
  } catch (failure) {
    if (config.DEBUG) console.log(failure)
  }
}

/**
 * The server no longer knows a role's session: drop that user, let the server log the device out, and go to the role's
 * sign-in screen, unless somebody has signed in again in the meantime.
 */
export function* loseSession(type: string | undefined, request: object) {
  const role = roleOf(type)
  const member: string = yield select(memberId, role)
  if (!member) return
  yield put(clearUser[role.name]())
  const base: BaseRequest = yield select((state: RootState) => baseRequest(state))
  yield call(forceLogout, type, { ...base, ...request }, member)
  const signedInAgain: string = yield select(memberId, role)
  // The screen beneath may have opened the sign-in already.
  const isThere = NavigationService.getCurrentRoute()?.routeName === role.signIn
  if (!signedInAgain && !isThere) NavigationService.replace(role.signIn)
}
