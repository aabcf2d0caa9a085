import { apiClient } from '@/api/client'
import { API_SUCCESS_BUT_NOT_DATA } from '@/api/codes'
import type { ChatDetail, ChatMessage } from '@/api/records'
import { settles } from '@/app/constants/chat'
import type { RoleCode } from '@/app/constants/codes'
import { showAlert } from '@/state/alerts'
import { roomOf, type Outgoing, type Room } from '@/state/chatNews'
import { lookAgain, requestFamily, wholeReply, type Outcome, type Sent } from '@/state/request'

/** Where a message stands until its room's load has brought it. */
type Posted = { id?: string; room?: string }
/** Messages go out one after the other, in the order in which they were written. */
export const sendChat = requestFamily('queued', 'SEND_CHAT', apiClient.sendChat, {
  // The server takes an answer that comes too late without a word: the page in front asks what has become of the offer.
  puts: (own, _, { request }: Sent<Outgoing, Posted>) => (settles(request) ? [own, lookAgain()] : [own]),
})

let posted = 0
/**
 * Puts a message into the member's outbox and sends it; with `id` one that stands there already. Wherever the member is
 * by then, a failure is told.
 */
export const postChat = (message: Outgoing, role: RoleCode, room: Room, id = `${Date.now()}-${posted++}`) => ({
  ...sendChat(message, role, { id, room: roomOf(room) }),
  onEnd: ({ type, response }: Outcome) => {
    if (type === sendChat.types.FAILURE && response) showAlert(String(response))
  },
})

const isText = (value: unknown) => typeof value === 'string'
/** An odd message costs its own place, not the room. */
const isWhole = ({ is_json, content, start_time, end_time }: ChatMessage) =>
  isText(content) && (is_json !== '1' || (isText(start_time) && isText(end_time)))
/** A room without messages is a room too. */
const room = {
  accepts: [API_SUCCESS_BUT_NOT_DATA],
  shape: (room: ChatDetail | undefined) => ({ ...room, detail: (room?.detail ?? []).filter(isWhole) }),
  // One may be opened over another.
  about: roomOf,
}
export const getChatDetailStudent = requestFamily('reads', 'GET_CHAT_DETAIL_STUDENT', apiClient.getChatDetail, room)
export const getChatDetailTeacher = requestFamily('reads', 'GET_CHAT_DETAIL_TEACHER', apiClient.getChatDetail, room)
export const updateReadStatus = requestFamily('queued', 'UPDATE_READ_STATUS', apiClient.updateReadStatus, {
  shape: wholeReply,
})
