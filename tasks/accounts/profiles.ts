import { call, put } from 'redux-saga/effects'
import { apiClient } from '@/api/client'
import type { MemberRequest } from '@/api/endpoint'
import type { ProfileChange } from '@/api/records'
import { requestFamily, wholeReply } from '@/state/request'
import { roleOf } from '@/state/roles'
import { updateInfo } from '@/state/session/updateInfo'
import { onEvery } from '@/state/tasks'

export const getProfileStudent = requestFamily('reads', 'GET_PROFILE_STUDENT', apiClient.getProfile)
export const getProfileTeacher = requestFamily('reads', 'GET_PROFILE_TEACHER', apiClient.getProfile)
/** The operation that reads a side's profile. */
export const getProfiles = { student: getProfileStudent, teacher: getProfileTeacher }

export const updateProfile = requestFamily('acts', 'UPDATE_PROFILE', apiClient.updateProfile, {
  shape: wholeReply,
  outcome: ({ type }) => ({ role: roleOf(type) }),
})

type Saved = { type: string; request: MemberRequest & ProfileChange; role: ReturnType<typeof roleOf> }
/** The signed-in record and the held profile follow a saved one. Whether they do or not, the change is saved. */
function* follow({ request, role: { name, type } }: Saved) {
  const { language, device_token, token } = request
  const getProfile = getProfiles[name]
  yield put(updateInfo(request, type))
  yield call(getProfile.serve, getProfile({ language, device_token, token, type }, type))
}

export const profileTasks = [
  getProfileStudent.task,
  getProfileTeacher.task,
  updateProfile.task,
  onEvery(updateProfile.types.SUCCESS, follow),
]
