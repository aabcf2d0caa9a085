import { put } from 'redux-saga/effects'
import { apiClient } from '@/api/client'
import type { ProfileChange } from '@/api/records'
import type { RoleCode } from '@/app/constants/codes'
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
  unanswered: 'save_unanswered',
})

function* follow({ request }: { type: string; request: ProfileChange & { type: RoleCode } }) {
  const { name, type } = roleOf(request.type)
  yield put(updateInfo(request, type))
  yield put(getProfiles[name]({}, type))
}
/** The signed-in record and the held profile follow a saved one. Whether they do or not, the change is saved. */
export const profileFollowUps = [onEvery(updateProfile.types.SUCCESS, follow)]
