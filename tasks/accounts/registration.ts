import { call, put } from 'redux-saga/effects'
import { apiClient } from '@/api/client'
import { API_LOST_SESSION, API_SUCCESS } from '@/api/codes'
import type { BaseRequest, Reply } from '@/api/endpoint'
import type { DeviceType, Registration, SessionMember } from '@/api/records'
import { strings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { NavigationService } from '@/app/navigation/service'
import { device } from '@/app/platform/device'
import { actionTypes } from '@/state/actionTypes'
import { failureText } from '@/state/failureText'
import { requestFamily, wholeReply } from '@/state/request'
import { roles, type Role } from '@/state/roles'
import {
  autoLoginTeacher,
  loadingLoginStudent,
  loadingLoginTeacher,
  loginStudent,
  loginTeacher,
} from '@/state/session/signIn'
import { onEvery } from '@/state/tasks'

/** The new member has no session yet that could be lost: that answer is a failure like any other. */
async function register(request: BaseRequest & Registration) {
  const reply = await apiClient.register(request)
  if (reply.status === API_LOST_SESSION) throw new Error('Registration refused')
  return reply
}
/** The sign-in's spinner starts before the registration's stops, so that the screen shows one. */
export const registerStudent = requestFamily('AUTH_REGISTER_STUDENT', register, {
  shape: () => undefined,
  puts: registered => [loadingLoginStudent(), registered],
})
export const registerTeacher = requestFamily('AUTH_REGISTER_TEACHER', register, {
  shape: wholeReply,
  puts: registered => [loadingLoginTeacher(), registered],
})

type SignIn = {
  role: Role
  device_type: DeviceType
  succeed: (member: SessionMember) => { type: string }
  fail: (cause: string) => { type: string }
}
/** The account exists now, so its owner is signed in with what the registration carried. */
const signInWith = ({ role, device_type, succeed, fail }: SignIn) =>
  function* ({ request }: { type: string; request: BaseRequest & Registration }) {
    const { language, device_token, email, password } = request
    try {
      const { status, message, params }: Reply<SessionMember> = yield call(apiClient.login, {
        language,
        device_token,
        type: role.type,
        email,
        password,
        device_type,
      })
      yield put(status === API_SUCCESS ? succeed(params) : fail(message || strings.service_not_available))
      if (status === API_LOST_SESSION) NavigationService.replace(role.signIn)
    } catch (failure) {
      yield put(fail(failureText(failure)))
    }
  }

export const registrationTasks = [
  registerStudent.task,
  registerTeacher.task,
  onEvery(
    registerStudent.types.SUCCESS,
    signInWith({
      role: roles.student,
      device_type: device.typeCode,
      succeed: loginStudent.success,
      fail: loginStudent.fail,
    }),
  ),
  onEvery(
    registerTeacher.types.SUCCESS,
    signInWith({
      role: roles.teacher,
      device_type: '1',
      succeed: autoLoginTeacher,
      fail: loginTeacher.fail,
    }),
  ),
  onEvery(
    actionTypes.AUTH_LOGIN_TEACHER.AUTO,
    () => NavigationService.navigate(SCREENS.RegisterTeacherSuccess),
    registerTeacher.fail,
  ),
]
