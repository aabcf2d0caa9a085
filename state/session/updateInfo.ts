import { put, select } from 'redux-saga/effects'
import type { SessionMember } from '@/api/records'
import { TYPE_STUDENT, TYPE_TEACHER, type RoleCode } from '@/app/constants/codes'
import { actionTypes } from '../actionTypes'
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

const roles = {
  [TYPE_STUDENT]: { held: ({ auth }: RootState) => auth.student, store: updateInfoStudentSuccess },
  [TYPE_TEACHER]: { held: ({ auth }: RootState) => auth.teacher, store: updateInfoTeacherSuccess },
}

/** Keeps the signed-in user's record in step with a saved profile. */
function* keepInStep({ payload: { request, type } }: ReturnType<typeof updateInfo>) {
  const { held, store } = roles[type]
  const member: SessionMember | '' = yield select(held)
  const { dob, phone, gender, first_name, email, last_name } = request
  if (member) yield put(store({ ...member, dob, phone, gender, first_name, email, last_name }))
}

export const updateInfoFollowUps = [onEvery(actionTypes.AUTH_UPDATE.REQUEST, keepInStep)]
