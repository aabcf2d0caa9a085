import type { ChatMessage } from '@/api/records'
import { POSITION_CHAT_LEFT, TYPE_NOTIFICATION_CHAT } from '@/app/constants/chat'
import type { RoleCode } from '@/app/constants/codes'
import type { PushData } from '@/app/platform/push'
import { roomOf, type Room } from '@/state/chatNews'

/** Whether a push message is one that the other party has written in this room. */
export const isFor = ({ writer, ...room }: Room & { writer: RoleCode }, data: PushData) =>
  data.is_type_notification === TYPE_NOTIFICATION_CHAT && data.type === writer && roomOf(data) === roomOf(room)

/** The other party's message. Its date is written anew, in the language that the app shows. */
export const messageOf = ({ display_date, ...data }: PushData): ChatMessage => ({
  ...data,
  is_json: data.is_json ?? '',
  content: data.content ?? '',
  kind: data.kind ?? '',
  position: POSITION_CHAT_LEFT,
  avatar: data.teacher_avatar ?? data.student_avatar ?? '',
})
