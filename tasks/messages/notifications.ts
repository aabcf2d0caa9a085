import { apiClient } from '@/api/client'
import { actionTypes } from '@/state/actionTypes'
import { requestFamily, wholeReply } from '@/state/request'

const { GET_LIST_NOTIFICATION_STUDENT, GET_LIST_NOTIFICATION_TEACHER, GET_PUSH_DETAIL } = actionTypes

export const getListNotificationStudent = requestFamily(
  'reads',
  'GET_LIST_NOTIFICATION_STUDENT',
  apiClient.getListNotification,
)
export const getListNotificationTeacher = requestFamily(
  'reads',
  'GET_LIST_NOTIFICATION_TEACHER',
  apiClient.getListNotification,
)
export const readAllNotification = requestFamily('queued', 'READ_ALL_NOTIFICATION', apiClient.readAllNotification)
export const getPushDetail = requestFamily('reads', 'GET_PUSH_DETAIL', apiClient.getPushDetail)

/** Which pushes the server sends to a member; without a record, all of them. */
export const getNotificationSetting = requestFamily(
  'reads',
  'GET_NOTIFICATION_SETTING',
  apiClient.getNotificationSetting,
  {
    shape: settings => settings?.MemberRoleNotification ?? '',
  },
)
export const updateNotificationSetting = requestFamily(
  'acts',
  'UPDATE_NOTIFICATION_SETTING',
  apiClient.updateNotificationSetting,
  { shape: wholeReply, isAside: true },
)

/** Corrections of what the store holds, without a server call. */
const updateOne = (type: string) => (id: string) => ({ type, payload: { id } })
export const updateItemNotificationReadStudent = updateOne(GET_LIST_NOTIFICATION_STUDENT.UPDATE)
export const updateItemNotificationReadTeacher = updateOne(GET_LIST_NOTIFICATION_TEACHER.UPDATE)
export const updateReadAllNotificationStudent = () => ({ type: GET_LIST_NOTIFICATION_STUDENT.UPDATE_ALL })
export const updateReadAllNotificationTeacher = () => ({ type: GET_LIST_NOTIFICATION_TEACHER.UPDATE_ALL })
/** The class that an opened notification is about was cancelled. */
export const updateStatusPush = updateOne(GET_PUSH_DETAIL.UPDATE)
