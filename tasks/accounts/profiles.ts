import { call } from 'redux-saga/effects'
import { apiClient } from '@/api/client'
import type { MemberRequest } from '@/api/endpoint'
import { requestFamily, wholeReply } from '@/state/request'
import { roleOf } from '@/state/roles'
import { onEvery } from '@/state/tasks'

export const getProfileStudent = requestFamily('reads', 'GET_PROFILE_STUDENT', apiClient.getProfile)
export const getProfileTeacher = requestFamily('reads', 'GET_PROFILE_TEACHER', apiClient.getProfile)
const profiles = { student: getProfileStudent, teacher: getProfileTeacher }

export const updateProfile = requestFamily('acts', 'UPDATE_PROFILE', apiClient.updateProfile, {
  shape: wholeReply,
  outcome: ({ type }) => ({ role: roleOf(type) }),
})

type Saved = { type: string; request: MemberRequest; role: ReturnType<typeof roleOf> }
/** The held profile follows a saved one. Whether it does or not, the change is saved. */
function* readAgain({ request: { language, device_token, token }, role: { name, type } }: Saved) {
  const getProfile = profiles[name]
  yield call(getProfile.serve, getProfile({ language, device_token, token, type }, type))
}

export const profileTasks = [
  getProfileStudent.task,
  getProfileTeacher.task,
  updateProfile.task,
  onEvery(updateProfile.types.SUCCESS, readAgain),
]
