import dayjs from 'dayjs'
import { call, put, select } from 'redux-saga/effects'
import { apiClient } from '@/api/client'
import { API_LOST_SESSION, API_SUCCESS } from '@/api/codes'
import type { BaseRequest, Reply } from '@/api/endpoint'
import type { ChatRoom, ChatRooms, LastMessage } from '@/api/records'
import type { RoleCode } from '@/app/constants/codes'
import { strings } from '@/app/i18n'
import { NavigationService } from '@/app/navigation/service'
import { actionTypes } from '@/state/actionTypes'
import { failureText } from '@/state/failureText'
import { requestFamily } from '@/state/request'
import { roles, type Role } from '@/state/roles'
import { clearUser } from '@/state/session/lostSession'
import type { RootState } from '@/state/slices'
import { oneAtATime } from '@/state/tasks'
import { patchHeld } from '../rows'

export const getListChatStudent = requestFamily('GET_LIST_CHAT_STUDENT', apiClient.getListChat)
export const getListChatTeacher = requestFamily('GET_LIST_CHAT_TEACHER', apiClient.getListChat)

const updates = {
  student: actionTypes.GET_LIST_CHAT_STUDENT.UPDATE,
  teacher: actionTypes.GET_LIST_CHAT_TEACHER.UPDATE,
}
type PushedMessage = BaseRequest & LastMessage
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
  { name, signIn }: Role,
  { types, success, fail }: typeof getListChatStudent,
  held: (state: RootState) => ChatRooms | [],
) {
  function* reload(request: PushedMessage) {
    try {
      const { status, message, params }: Reply<ChatRooms> = yield call(apiClient.getListChat, request)
      const lost = status === API_LOST_SESSION
      if (status === API_SUCCESS) yield put(success(params))
      else yield put(fail(lost ? '' : message || strings.service_not_available))
      if (!lost) return
      yield put(clearUser[name]())
      NavigationService.replace(signIn)
    } catch (failure) {
      yield put(fail(failureText(failure)))
    }
  }
  function* serve({ payload: { request } }: ReturnType<typeof updateLastMessageChatStudent>) {
    const { detail: rooms }: Partial<ChatRooms> = (yield select(held)) ?? {}
    if (!rooms?.length) return
    const detail = withMessage(rooms, request)
    if (detail) yield put(success({ detail }))
    else yield* reload(request)
  }
  return oneAtATime({ REQUEST: updates[name], STOP: types.STOP }, serve, { queued: true })
}

export const chatRoomTasks = [
  getListChatStudent.task,
  getListChatTeacher.task,
  lastMessages(roles.student, getListChatStudent, ({ getListChat }) => getListChat.listChatsStudent),
  lastMessages(roles.teacher, getListChatTeacher, ({ getListChat }) => getListChat.listChatsTeacher),
]
