import { apiClient } from '@/api/client'
import { requestFamily } from '@/state/request'

/** Notices from a teacher to the students of some courses. */
export const getBoardcastNotification = requestFamily(
  'reads',
  'GET_BOARDCAST_NOTIFY',
  apiClient.getBoardcastNotification,
  {
    shape: notices =>
      notices && { pushes: notices.pushes || [], courses: (notices.courses || []).filter(({ Course }) => Course) },
  },
)
export const getBoardcastNotificationDetail = requestFamily(
  'reads',
  'GET_BOARDCAST_NOTIFY_DETAIL',
  apiClient.getBoardcastNotificationDetail,
)
export const getBoardcastNotificationCreate = requestFamily(
  'acts',
  'GET_BOARDCAST_NOTIFY_CREATE',
  apiClient.getBoardcastNotificationCreate,
  { unanswered: 'notice_unanswered' },
)
