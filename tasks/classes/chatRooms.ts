import dayjs from 'dayjs'
import { call, put, select } from 'redux-saga/effects'
import { apiClient } from '@/api/client'
import type { MemberRequest } from '@/api/endpoint'
import type { ChatRoom, ChatRooms, LastMessage } from '@/api/records'
import type { RoleCode } from '@/app/constants/codes'
import { actionTypes } from '@/state/actionTypes'
import { requestFamily } from '@/state/request'
import { roles, type Role } from '@/state/roles'
import type { RootState } from '@/state/slices'
import { operation } from '@/state/tasks'
import { patchHeld } from '../rows'

const rooms = { shape: (list: ChatRooms | undefined) => ({ ...list, detail: list?.detail ?? [] }) }
export const getListChatStudent = requestFamily('reads', 'GET_LIST_CHAT_STUDENT', apiClient.getListChat, rooms)
export const getListChatTeacher = requestFamily('reads', 'GET_LIST_CHAT_TEACHER', apiClient.getListChat, rooms)

const updates = {
  student: actionTypes.GET_LIST_CHAT_STUDENT.UPDATE,
  teacher: actionTypes.GET_LIST_CHAT_TEACHER.UPDATE,
}
type PushedMessage = MemberRequest & LastMessage
const updateLastMessage = (type: string) => (request: PushedMessage, _type?: RoleCode) => ({
  type,
  payload: { request },
})
/** A message came by push: the list of rooms takes it over. */
export const updateLastMessageChatStudent = updateLastMessage(updates.student)
export const updateLastMessageChatTeacher = updateLastMessage(updates.teacher)

const writtenAt = ({ chat_time }: ChatRoom) => dayjs(chat_time).valueOf() || 0

/** The rooms with the message in its own, newest first; nothing when that room isn't among them. */
const withMessage = (rooms: ChatRoom[], { room_id, last_content, unread_chat: unread, chat_time }: LastMessage) =>
  patchHeld(
    rooms,
    ({ room_chat_id }) => room_chat_id === room_id,
    room => ({ ...room, last_content, unread, chat_time }),
  )?.sort((a, b) => writtenAt(b) - writtenAt(a))

/** Serves one role's pushed messages in turn. One from a room that the list lacks makes the list load anew. */
function lastMessages(
  { name, type }: Role,
  getListChat: typeof getListChatStudent,
  held: (state: RootState) => ChatRooms,
) {
  function* serve({ payload: { request } }: ReturnType<typeof updateLastMessageChatStudent>) {
    const { detail: rooms }: ChatRooms = yield select(held)
    if (!rooms.length) return
    const detail = withMessage(rooms, request)
    if (detail) yield put(getListChat.success({ detail }))
    else yield call(getListChat.serve, getListChat(request, type))
  }
  return operation('queued', { REQUEST: updates[name], STOP: getListChat.types.STOP }, serve)
}

export const chatRoomTasks = [
  getListChatStudent.task,
  getListChatTeacher.task,
  lastMessages(roles.student, getListChatStudent, ({ getListChat }) => getListChat.listChatsStudent),
  lastMessages(roles.teacher, getListChatTeacher, ({ getListChat }) => getListChat.listChatsTeacher),
]
