import { apiClient } from '@/api/client'
import { API_SUCCESS_BUT_NOT_DATA } from '@/api/codes'
import type { ChatDetail } from '@/api/records'
import { requestFamily, wholeReply } from '@/state/request'

/** Messages go out one after the other, in the order in which they were written. */
export const sendChat = requestFamily('queued', 'SEND_CHAT', apiClient.sendChat)

/** A room without messages is a room too. */
const room = {
  accepts: [API_SUCCESS_BUT_NOT_DATA],
  shape: (detail: ChatDetail | undefined) => ({ ...detail, detail: detail?.detail ?? [] }),
}
export const getChatDetailStudent = requestFamily('reads', 'GET_CHAT_DETAIL_STUDENT', apiClient.getChatDetail, room)
export const getChatDetailTeacher = requestFamily('reads', 'GET_CHAT_DETAIL_TEACHER', apiClient.getChatDetail, room)
export const updateReadStatus = requestFamily('queued', 'UPDATE_READ_STATUS', apiClient.updateReadStatus, {
  shape: wholeReply,
})
