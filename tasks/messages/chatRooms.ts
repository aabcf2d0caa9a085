import dayjs from 'dayjs'
import { put, select } from 'redux-saga/effects'
import { apiClient } from '@/api/client'
import type { ChatRoom, ChatRooms, LastMessage } from '@/api/records'
import { isSameId } from '@/app/constants/utils'
import { actionTypes } from '@/state/actionTypes'
import { requestFamily } from '@/state/request'
import { roles, type Role } from '@/state/roles'
import type { RootState } from '@/state/slices'
import { onEvery } from '@/state/tasks'
import { patchHeld } from '../shared/rows'

const rooms = { shape: (list: ChatRooms | undefined) => ({ ...list, detail: list?.detail ?? [] }) }
export const getListChatStudent = requestFamily('reads', 'GET_LIST_CHAT_STUDENT', apiClient.getListChat, rooms)
export const getListChatTeacher = requestFamily('reads', 'GET_LIST_CHAT_TEACHER', apiClient.getListChat, rooms)

const updates = {
  student: actionTypes.GET_LIST_CHAT_STUDENT.UPDATE,
  teacher: actionTypes.GET_LIST_CHAT_TEACHER.UPDATE,
}
const updateLastMessage = (type: string) => (request: LastMessage) => ({
  type,
  payload: { request },
})
/** A message came by push: the list of rooms takes it over. */
export const updateLastMessageChatStudent = updateLastMessage(updates.student)
export const updateLastMessageChatTeacher = updateLastMessage(updates.teacher)

const writtenAt = ({ chat_time }: ChatRoom) => dayjs(chat_time).valueOf() || 0

/** The rooms with the message in its own, newest first; nothing when that room isn't among them. */
const withMessage = (rooms: ChatRoom[], { room_id, unread_chat: unread, ...message }: LastMessage) =>
  patchHeld(
    rooms,
    ({ room_chat_id }) => isSameId(room_chat_id, room_id),
    room => ({ ...room, ...message, unread }),
  )?.sort((a, b) => writtenAt(b) - writtenAt(a))

/**
 * A pushed message changes its room's row. One from a room that the list lacks makes the list load anew, and so does one
 * that comes during a load, whose answer may be older.
 */
const pushed = ({ name, type }: Role, getListChat: typeof getListChatStudent, held: (state: RootState) => ChatRooms) =>
  onEvery(updates[name], function* ({ payload: { request } }: ReturnType<typeof updateLastMessageChatStudent>) {
    const state: RootState = yield select()
    const rooms = held(state)
    const detail = state.getListChat.loading ? undefined : withMessage(rooms.detail, request)
    yield put(detail ? getListChat.success({ ...rooms, detail }) : getListChat(request, type))
  })

/** Pushed messages change the held rooms. */
export const roomCorrections = [
  pushed(roles.student, getListChatStudent, ({ getListChat }) => getListChat.listChatsStudent),
  pushed(roles.teacher, getListChatTeacher, ({ getListChat }) => getListChat.listChatsTeacher),
]
