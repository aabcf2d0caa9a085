import { put, select } from 'redux-saga/effects'
import type { SessionMember } from '@/api/records'
import type { RoleCode } from '@/app/constants/codes'
import { actionTypes } from '../actionTypes'
import { roleOf } from '../roles'
import type { RootState } from '../slices'
import { onEvery } from '../tasks'

type Contact = Pick<SessionMember, 'dob' | 'phone' | 'gender' | 'first_name' | 'email' | 'last_name'>

export const updateInfo = (request: Contact, type: RoleCode) => ({
  type: actionTypes.AUTH_UPDATE.REQUEST,
  payload: { request, type },
})
export const updateInfoStudentSuccess = (response: SessionMember) => ({
  type: actionTypes.AUTH_UPDATE.STUDENT,
  response,
})
export const updateInfoTeacherSuccess = (response: SessionMember) => ({
  type: actionTypes.AUTH_UPDATE.TEACHER,
  response,
})

const store = { student: updateInfoStudentSuccess, teacher: updateInfoTeacherSuccess }

/** Keeps the signed-in user's record in step with a saved profile. */
function* keepInStep({ payload: { request, type } }: ReturnType<typeof updateInfo>) {
  const { name } = roleOf(type)
  const { [name]: member }: RootState['auth'] = yield select(({ auth }: RootState) => auth)
  const { dob, phone, gender, first_name, email, last_name } = request
  if (member) yield put(store[name]({ ...member, dob, phone, gender, first_name, email, last_name }))
}

export const updateInfoFollowUps = [onEvery(actionTypes.AUTH_UPDATE.REQUEST, keepInStep)]
