import type { RoleCode } from '@/app/constants/codes'
import { json, multipart } from '../endpoint'
import type {
  BroadcastDetail,
  BroadcastForm,
  BroadcastKey,
  Broadcasts,
  ChatDetail,
  ChatParties,
  ChatRooms,
  LastMessage,
  Numeric,
  OutgoingMessage,
  PaymentNotice,
} from '../records'

export const messages = {
  getBoardcastNotificationCreate: json<unknown, BroadcastForm>(
    'api/push/pushes/add_push_notification.json',
    'token',
    'type',
  ),
  getBoardcastNotification: json<Broadcasts>('api/push/pushes/get_push.json', 'token', 'type'),
  getBoardcastNotificationDetail: json<BroadcastDetail, BroadcastKey>(
    'api/push/pushes/get_push_notification_detail.json',
    'token',
    'type',
  ),
  getListChat: json<ChatRooms, { type?: RoleCode } & Partial<LastMessage>>(
    'api/chat/room_chats/get_list.json',
    'token',
    'type',
  ),
  getChatDetail: json<ChatDetail, ChatParties & { kind?: Numeric; class_lession_id?: string }>(
    'api/chat/room_chats/get_room_chat_detail.json',
    'token',
    'type',
  ),
  sendChat: multipart<unknown, OutgoingMessage>('api/chat/room_chats/send.json', 'token', 'type'),
  sendChatBeforeEnrolPrivateClass: json<unknown, PaymentNotice>(
    'api/chat/room_chats/send_chat_before_enrol_private_class.json',
    'token',
    'type',
  ),
  updateReadStatus: json<unknown, ChatParties>('api/chat/room_chats/update_read_message_status.json', 'token', 'type'),
}
