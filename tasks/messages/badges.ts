import { apiClient } from '@/api/client'
import { actionTypes } from '@/state/actionTypes'
import { requestFamily } from '@/state/request'

const { GET_BADGE_NUMBER_STUDENT, GET_BADGE_NUMBER_TEACHER, GET_NUMBER_NOTIFICATION_UNREAD } = actionTypes

export const getBadgeNumberStudent = requestFamily('reads', 'GET_BADGE_NUMBER_STUDENT', apiClient.getBadgeNumber)
export const getBadgeNumberTeacher = requestFamily('reads', 'GET_BADGE_NUMBER_TEACHER', apiClient.getBadgeNumber)

/** Changes a count on the phone alone. */
const setCount = (type: string) => (response: number) => ({ type, response })
export const updateBadgeInboxStudent = setCount(GET_BADGE_NUMBER_STUDENT.UPDATE_INBOX)
export const updateBadgeInboxTeacher = setCount(GET_BADGE_NUMBER_TEACHER.UPDATE_INBOX)
export const updateBadgeNotificationStudent = setCount(GET_BADGE_NUMBER_STUDENT.UPDATE_NOTIFICATION)
export const updateBadgeNotificationTeacher = setCount(GET_BADGE_NUMBER_TEACHER.UPDATE_NOTIFICATION)

export const getNumberNotificationUnread = requestFamily(
  'reads',
  'GET_NUMBER_NOTIFICATION_UNREAD',
  apiClient.getNumberNotificationUnread,
)
export const clearNumberNotificationUnread = () => ({ type: GET_NUMBER_NOTIFICATION_UNREAD.CLEAR })
