import dayjs from 'dayjs'
import { proposal, settles, TYPE_NOTIFICATION_CHAT, TYPE_NOTIFICATION_PUSH } from '@/app/constants/chat'
import { lookAgain } from '@/state/request'
import { roleOfSide, roles } from '@/state/roles'
import { updateLastMessageChatStudent, updateLastMessageChatTeacher } from '@/tasks'
import { config } from './constants/config'
import type { PushData } from './platform/push'
import { askBadges } from './startData'
import { store } from './store'

const { student } = roles

const isAnswer = ({ is_json = '', content = '' }: PushData) => settles({ is_json, content })
/** What the chat list says of a message. An answer is none: it changes the proposal. */
function lastMessage(data: PushData) {
  if (isAnswer(data)) return {}
  const { is_json, content = '' } = data
  return { last_content: is_json === '1' || is_json === '3' ? '' : content }
}
/** The student has opened the payment of a lesson: nothing new stands in the room. */
const isPaying = ({ is_json, content }: PushData) => is_json === '1' && content?.trim() === proposal.beingPaid

/** A message that arrives while the app is open opens nothing: it brings counts and the chat list up to date. */
export function receivePush(data: PushData) {
  log(data)
  const { auth } = store.getState()
  const reader = roleOfSide(auth.currentSession)
  if (!reader) return
  if (data.is_type_notification === TYPE_NOTIFICATION_PUSH) {
    // The page in front may show what it is about.
    if (data.type === reader.type) store.dispatch(lookAgain())
    return
  }
  if (data.is_type_notification !== TYPE_NOTIFICATION_CHAT) return
  const member = auth[reader.memberId]
  const isMine = !!member && member === data[reader.isStudent ? 'student_id' : 'teacher_id']
  if (data.type !== roles[reader.other].type || !isMine) return

  const update = {
    room_id: data.room_id ?? '',
    ...lastMessage(data),
    unread_chat: data.unread_chat ?? '',
    chat_time: dayjs().add(1, 'hour').format('YYYY-MM-DD HH:mm:ss'),
  }
  if (reader === student) store.dispatch(updateLastMessageChatStudent(update))
  else if (data.content && !isPaying(data)) store.dispatch(updateLastMessageChatTeacher(update))
  // A swap that is taken changes rosters, and an offer that is withdrawn is no last message any more.
  if (isAnswer(data)) store.dispatch(lookAgain())
  else askBadges()
}

/** Payloads hold what people write to each other. */
export const log = (data: PushData | null) => config.DEBUG && data && console.log(data)
