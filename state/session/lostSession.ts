import { call, put, select } from 'redux-saga/effects'
import { apiClient } from '@/api/client'
import type { BaseRequest } from '@/api/endpoint'
import { config } from '@/app/constants/config'
import { NavigationService } from '@/app/stack/service'
import { actionTypes } from '../actionTypes'
import { phoneFields } from '../phoneFields'
import { roleOf, roles, type Role } from '../roles'
import type { RootState } from '../slices'

export const clearUser = {
  student: () => ({ type: actionTypes.AUTH_STUDENT_CLEAR.CLEAR }),
  teacher: () => ({ type: actionTypes.AUTH_TEACHER_CLEAR.CLEAR }),
}

/** The signed-in member who asks, known by the request's token. */
export type Asker = { role: Role; id: string; token: string }

/** One member with both accounts has one token: the side that the request is made for comes first. */
export function askerOf({ auth }: RootState, { token }: Partial<BaseRequest>, type?: string): Asker | undefined {
  const role = roleOf(type)
  const holder = [role, roles[role.other]].find(({ name }) => token && auth[name] && auth[name].token === token)
  return holder && token ? { role: holder, id: auth[holder.memberId], token } : undefined
}
export const isSignedIn = ({ auth }: RootState, { role, id }: Asker) => auth[role.memberId] === id
export const holdsToken = ({ auth }: RootState, { role: { name }, token }: Asker) =>
  !!auth[name] && auth[name].token === token

/** How long somebody who signs out, or in again, waits for the server to end the last session. */
export const PATIENCE = 5000
let forgetting: Promise<unknown> | undefined
/** The server ends a member's session on this phone, whichever that is by then: a new one would end with the old. */
export const untilForgotten = () =>
  forgetting && Promise.race([forgetting, new Promise(end => setTimeout(end, PATIENCE))])

function forceLogout({ role, id: member_id }: Asker, { language, device_token }: BaseRequest) {
  const told = apiClient
    .forceLogout({ language, device_token, member_id, type: role.type })
    .catch(failure => config.DEBUG && console.log(failure))
    .finally(() => forgetting === told && (forgetting = undefined))
  forgetting = told
}

/**
 * The server no longer knows a session: its user goes, by way of the sign-in screen unless `quietly`. While the other side is
 * in front that stays as it is: whoever goes to this one is asked to sign in there.
 */
export function* loseSession(asker: Asker, quietly = false) {
  const { name, signIn, tabBar, other } = asker.role
  yield put(clearUser[name]())
  if (NavigationService.getSide() === roles[other].tabBar) NavigationService.leaveSide(tabBar)
  else if (!quietly) NavigationService.replacePages(signIn, tabBar)
  const base: BaseRequest = yield select(phoneFields)
  yield call(forceLogout, asker, base)
}
