import type { Reply } from '@/api/endpoint'
import type {
  BadgeCounts,
  BroadcastDetail,
  Broadcasts,
  ChatDetail,
  ChatRooms,
  InboxNotification,
  InboxNotificationDetail,
  MemberRoleNotification,
  UnreadCounts,
} from '@/api/records'
import { CourseClassStatus } from '@/app/constants/codes'
import { isSameId } from '@/app/constants/utils'
import { actionTypes } from '../actionTypes'
import { requestSlice } from '../slice'

const noRooms: ChatRooms = { detail: [] }
const noMessages: ChatDetail = { detail: [] }
const noBadges: BadgeCounts = {
  unread_chat_student: 0,
  unread_notification_student: 0,
  unread_chat_teacher: 0,
  unread_notification_teacher: 0,
}
const count =
  (field: keyof BadgeCounts) =>
  ({ response }: { response?: number }) => ({ [field]: response || 0, loading: false })

type Named = { payload: { id: string } }
const asRead = (row: InboxNotification) => ({ ...row, unread: 0 as const })
/** Marks one notification as read, or all. */
const marks = <Field extends string>(types: { UPDATE: string; UPDATE_ALL: string }, field: Field) => ({
  [types.UPDATE]({ payload: { id } }: Named, { [field]: held }: Record<Field, InboxNotification[]>) {
    const found = held.find(({ inbox_id }) => isSameId(inbox_id, id))
    return { [field]: held.map(row => (row === found ? asRead(row) : row)) }
  },
  [types.UPDATE_ALL]: (_: unknown, { [field]: held }: Record<Field, InboxNotification[]>) => ({
    [field]: held.map(asRead),
  }),
})
const {
  GET_BADGE_NUMBER_STUDENT,
  GET_BADGE_NUMBER_TEACHER,
  GET_LIST_NOTIFICATION_STUDENT,
  GET_LIST_NOTIFICATION_TEACHER,
  GET_NUMBER_NOTIFICATION_UNREAD,
  GET_PUSH_DETAIL,
} = actionTypes

/** Chats, notifications, badges and broadcasts. */
export const messages = {
  getListChat: requestSlice(
    { listChatsStudent: noRooms, listChatsTeacher: noRooms },
    { GET_LIST_CHAT_STUDENT: 'listChatsStudent', GET_LIST_CHAT_TEACHER: 'listChatsTeacher' },
    { owner: { student: ['listChatsStudent'], teacher: ['listChatsTeacher'] } },
  ),
  getChatDetail: requestSlice(
    { chatDetailsStudent: noMessages, chatDetailsTeacher: noMessages },
    { GET_CHAT_DETAIL_STUDENT: 'chatDetailsStudent', GET_CHAT_DETAIL_TEACHER: 'chatDetailsTeacher' },
    {
      atRequest: { GET_CHAT_DETAIL_TEACHER: { chatDetailsTeacher: noMessages } },
      owner: { student: ['chatDetailsStudent'], teacher: ['chatDetailsTeacher'] },
    },
  ),
  sendChat: requestSlice({}, { SEND_CHAT: null }, { owner: 'both' }),
  updateReadStatus: requestSlice({ result: '' as Reply | '' }, { UPDATE_READ_STATUS: 'result' }, { owner: 'both' }),

  getListNotificationStudent: requestSlice(
    { notificationsStudent: [] as InboxNotification[] },
    { GET_LIST_NOTIFICATION_STUDENT: 'notificationsStudent' },
    { persisted: true, owner: 'student', also: marks(GET_LIST_NOTIFICATION_STUDENT, 'notificationsStudent') },
  ),
  getListNotificationTeacher: requestSlice(
    { notificationsTeacher: [] as InboxNotification[] },
    { GET_LIST_NOTIFICATION_TEACHER: 'notificationsTeacher' },
    { persisted: true, owner: 'teacher', also: marks(GET_LIST_NOTIFICATION_TEACHER, 'notificationsTeacher') },
  ),
  getPushDetail: requestSlice(
    { pushDetail: '' as InboxNotificationDetail | '' },
    { GET_PUSH_DETAIL: 'pushDetail' },
    {
      owner: 'both',
      atRequest: 'emptied',
      also: {
        [GET_PUSH_DETAIL.UPDATE]: ({ payload: { id } }: Named, { pushDetail: held }) =>
          held && isSameId(held.inbox_id, id)
            ? { pushDetail: { ...held, status: CourseClassStatus.COURSE_STATUS_CANCEL } }
            : {},
      },
    },
  ),
  getBadgeNumber: requestSlice(
    noBadges,
    {
      GET_BADGE_NUMBER_STUDENT: (unread?: UnreadCounts) => ({
        unread_chat_student: unread?.unread_chat ?? 0,
        unread_notification_student: unread?.unread_notification ?? 0,
      }),
      GET_BADGE_NUMBER_TEACHER: (unread?: UnreadCounts) => ({
        unread_chat_teacher: unread?.unread_chat ?? 0,
        unread_notification_teacher: unread?.unread_notification ?? 0,
      }),
    },
    {
      persisted: true,
      owner: {
        student: ['unread_chat_student', 'unread_notification_student'],
        teacher: ['unread_chat_teacher', 'unread_notification_teacher'],
      },
      also: {
        [GET_BADGE_NUMBER_STUDENT.UPDATE_INBOX]: count('unread_chat_student'),
        [GET_BADGE_NUMBER_STUDENT.UPDATE_NOTIFICATION]: count('unread_notification_student'),
        [GET_BADGE_NUMBER_TEACHER.UPDATE_INBOX]: count('unread_chat_teacher'),
        [GET_BADGE_NUMBER_TEACHER.UPDATE_NOTIFICATION]: count('unread_notification_teacher'),
      },
    },
  ),
  getNumberNotificationUnread: requestSlice(
    { notificationUnread: '' as unknown },
    { GET_NUMBER_NOTIFICATION_UNREAD: 'notificationUnread' },
    { owner: 'both', clearedBy: GET_NUMBER_NOTIFICATION_UNREAD.CLEAR },
  ),
  getNotificationSetting: requestSlice(
    { notificationSetting: '' as MemberRoleNotification | '' },
    { GET_NOTIFICATION_SETTING: 'notificationSetting' },
    { owner: 'both' },
  ),
  updateNotificationSetting: requestSlice(
    { result: '' as Reply | '' },
    { UPDATE_NOTIFICATION_SETTING: 'result' },
    { owner: 'both' },
  ),
  readAllNotification: requestSlice({}, { READ_ALL_NOTIFICATION: null }, { owner: 'both' }),

  getBoardcastNotification: requestSlice(
    { result: '' as Broadcasts | '' },
    { GET_BOARDCAST_NOTIFY: 'result' },
    { owner: 'teacher' },
  ),
  getBoardcastNotificationDetail: requestSlice(
    { result: '' as BroadcastDetail | '' },
    { GET_BOARDCAST_NOTIFY_DETAIL: 'result' },
    { owner: 'teacher' },
  ),
  getBoardcastNotificationCreate: requestSlice(
    { result: '' as unknown },
    { GET_BOARDCAST_NOTIFY_CREATE: 'result' },
    { owner: 'teacher' },
  ),
}
