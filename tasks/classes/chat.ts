import { apiClient } from '@/api/client'
import { API_SUCCESS_BUT_NOT_DATA } from '@/api/codes'
import { requestFamily, wholeReply } from '@/state/request'

/** Messages go out one after the other, in the order in which they were written. */
export const sendChat = requestFamily('SEND_CHAT', apiClient.sendChat, { queued: true })

/** A room without messages is a room too. */
const accepts = [API_SUCCESS_BUT_NOT_DATA]
export const getChatDetailStudent = requestFamily('GET_CHAT_DETAIL_STUDENT', apiClient.getChatDetail, { accepts })
export const getChatDetailTeacher = requestFamily('GET_CHAT_DETAIL_TEACHER', apiClient.getChatDetail, { accepts })
export const updateReadStatus = requestFamily('UPDATE_READ_STATUS', apiClient.updateReadStatus, { shape: wholeReply })

export const chatTasks = [sendChat.task, getChatDetailStudent.task, getChatDetailTeacher.task, updateReadStatus.task]
