import { put, select } from 'redux-saga/effects'
import type {
  ChatParties,
  ChatRoom,
  ChatRooms,
  InboxKey,
  InboxNotification,
  InboxNotificationDetail,
} from '@/api/records'
import type { RoleCode } from '@/app/constants/codes'
import { isSameId } from '@/app/constants/utils'
import { roomOf } from '@/state/chatNews'
import { roleOf, roles, type Role } from '@/state/roles'
import type { RootState } from '@/state/slices'
import { onEvery } from '@/state/tasks'
import { acceptDeclineStudent } from '../classes/enrolments'
import { patchHeld } from '../shared/rows'
import { getChatDetailStudent, getChatDetailTeacher, updateReadStatus } from './chat'
import { getPushDetail, readAllNotification } from './notifications'
import { messagesOf } from './sides'

/** The tab bar changes at once, and then to what the server counts. */
function* takeOff({ name, type, ...role }: Role, count: 'unreadChat' | 'unreadNotification', read: number) {
  const state: RootState = yield select()
  if (read) yield put(messagesOf[name][count](Math.max(0, state.getBadgeNumber[role[count]] - read)))
  yield put(messagesOf[name].count({}, type))
}

type Asked = { type?: RoleCode }
function* readRoom({ request }: { type: string; request: ChatParties & Asked }) {
  const role = roleOf(request.type)
  const { rooms, loadRooms } = messagesOf[role.name]
  const held: ChatRooms = yield select(rooms)
  const isRead = (room: ChatRoom) => roomOf(room) === roomOf(request)
  const unread = Number(held.detail.find(isRead)?.unread) || 0
  const detail = unread && patchHeld(held.detail, isRead, room => ({ ...room, unread: 0 }))
  if (detail) yield put(loadRooms.success({ ...held, detail }))
  yield* takeOff(role, 'unreadChat', unread)
}

function* readNotification(role: Role, { inbox_id }: Pick<InboxKey, 'inbox_id'>) {
  const { notifications, markNotification } = messagesOf[role.name]
  const held: InboxNotification[] = yield select(notifications)
  const isUnread = held.some(row => isSameId(row.inbox_id, inbox_id) && row.unread === 1)
  if (isUnread) yield put(markNotification(inbox_id))
  yield* takeOff(role, 'unreadNotification', Number(isUnread))
}

type Opened = { type: string; response?: InboxNotificationDetail; request: InboxKey & Asked }

/** What a member has read is taken off the counts, whether the page that showed it still stands or not. */
export const readingFollowUps = [
  onEvery(getChatDetailStudent.types.SUCCESS, readRoom),
  onEvery(getChatDetailTeacher.types.SUCCESS, readRoom),
  onEvery(updateReadStatus.types.SUCCESS, readRoom),
  // A sign-up request is read once it is answered.
  onEvery(getPushDetail.types.SUCCESS, function* ({ response, request }: Opened) {
    if (!response?.is_accept_message) yield* readNotification(roleOf(request.type), request)
  }),
  onEvery(acceptDeclineStudent.types.SUCCESS, ({ request }: { type: string; request: InboxKey }) =>
    readNotification(roles.teacher, request),
  ),
  onEvery(readAllNotification.types.SUCCESS, function* ({ request }: { type: string; request: Asked }) {
    const role = roleOf(request.type)
    yield put(messagesOf[role.name].markAll())
    yield* takeOff(role, 'unreadNotification', Infinity)
  }),
]
