import { apiClient } from '@/api/client'
import type { InboxNotification } from '@/api/records'
import { CourseClassStatus } from '@/app/constants/codes'
import { isSameId } from '@/app/constants/utils'
import { actionTypes } from '@/state/actionTypes'
import { requestFamily, wholeReply } from '@/state/request'
import type { RootState } from '@/state/slices'
import { patchStored } from '../shared/patchStored'
import { patchHeld } from '../shared/rows'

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

type Correction = ReturnType<typeof updateStatusPush>
const unread = 0 as const
const markRead = (held: InboxNotification[], { payload: { id } }: Correction) =>
  patchHeld(
    held,
    ({ inbox_id }) => isSameId(inbox_id, id),
    row => ({ ...row, unread }),
  )
const markAllRead = (held: InboxNotification[]) =>
  held?.length ? held.map(notification => ({ ...notification, unread })) : undefined

const students = ({ getListNotificationStudent: list }: RootState) => list.notificationsStudent
const teachers = ({ getListNotificationTeacher: list }: RootState) => list.notificationsTeacher
export const notificationCorrections = [
  patchStored(GET_LIST_NOTIFICATION_STUDENT.UPDATE, students, markRead, getListNotificationStudent.success),
  patchStored(GET_LIST_NOTIFICATION_TEACHER.UPDATE, teachers, markRead, getListNotificationTeacher.success),
  patchStored(GET_LIST_NOTIFICATION_STUDENT.UPDATE_ALL, students, markAllRead, getListNotificationStudent.success),
  patchStored(GET_LIST_NOTIFICATION_TEACHER.UPDATE_ALL, teachers, markAllRead, getListNotificationTeacher.success),
  patchStored(
    GET_PUSH_DETAIL.UPDATE,
    ({ getPushDetail: { pushDetail } }: RootState) => pushDetail,
    (held, { payload: { id } }: Correction) =>
      held && isSameId(held.inbox_id, id) ? { ...held, status: CourseClassStatus.COURSE_STATUS_CANCEL } : undefined,
    getPushDetail.success,
  ),
]
