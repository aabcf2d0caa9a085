import { call, put } from 'redux-saga/effects'
import { apiClient } from '@/api/client'
import { actionTypes } from '../actionTypes'
import { failureText } from '../failureText'
import { operation } from '../tasks'
import type { SignOutRequest, SignOutResult } from './auth'

/** A referral link's sign-out gets its own request back, to go on with; the session's token is no part of that. */
async function leave(request: SignOutRequest): Promise<SignOutResult> {
  try {
    const reply = await apiClient.logOut(request)
    if (!reply.params || !request.is_redirect) return reply
    const { token, ...referral } = request
    return { ...reply, params: referral }
  } catch (failure) {
    return failureText(failure)
  }
}

/** Signing out never fails: whatever the server answers, the phone forgets the user. */
function signOut(family: 'AUTH_LOGOUT_STUDENT' | 'AUTH_LOGOUT_TEACHER') {
  const types = actionTypes[family]
  const create = (request: SignOutRequest) => ({ type: types.REQUEST, payload: { request } })
  const success = (response: SignOutResult, request?: SignOutRequest) => ({ type: types.SUCCESS, response, request })
  function* serve({ payload: { request } }: ReturnType<typeof create>) {
    const result: SignOutResult = yield call(leave, request)
    yield put(success(result, request))
  }
  return Object.assign(create, {
    does: 'acts' as const,
    types,
    success,
    stop: () => ({ type: types.STOP }),
    task: operation('acts', types, serve),
  })
}

export const logOutStudent = signOut('AUTH_LOGOUT_STUDENT')
export const logOutTeacher = signOut('AUTH_LOGOUT_TEACHER')

export const clearStudentTokenSuccess = () => ({ type: actionTypes.AUTH_CLEAR_TOKEN.STUDENT })
export const clearTeacherTokenSuccess = () => ({ type: actionTypes.AUTH_CLEAR_TOKEN.TEACHER })
