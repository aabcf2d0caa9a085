import type { ChatMessage } from '@/api/records'
import { POSITION_CHAT_LEFT, TYPE_NOTIFICATION_CHAT } from '@/app/constants/chat'
import type { RoleCode } from '@/app/constants/codes'
import type { PushData } from '@/app/platform/push'

type Room = { course_class_id: string; student_id: string; writer: RoleCode }

/** A class has a room for each of its students. */
export const isFor = ({ writer, ...room }: Room, data: PushData) =>
  data.is_type_notification === TYPE_NOTIFICATION_CHAT &&
  data.type === writer &&
  data.course_class_id === room.course_class_id &&
  data.student_id === room.student_id

/** The other party's message. Its date is written anew, in the language that the app shows. */
export const messageOf = ({ display_date, ...data }: PushData): ChatMessage => ({
  ...data,
  is_json: data.is_json ?? '',
  content: data.content ?? '',
  kind: data.kind ?? '',
  position: POSITION_CHAT_LEFT,
  avatar: data.teacher_avatar ?? data.student_avatar ?? '',
})
