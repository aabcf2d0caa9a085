import type { RoleCode } from '@/app/constants/codes'
import { forMembers, json, multipart } from '../endpoint'
import type {
  BroadcastDetail,
  BroadcastForm,
  BroadcastKey,
  Broadcasts,
  ChatDetail,
  ChatParties,
  ChatRooms,
  LastMessage,
  OutgoingMessage,
  PaymentNotice,
} from '../records'

export const messages = {
  getBoardcastNotificationCreate: forMembers(
    json<unknown, BroadcastForm>('api/push/pushes/add_push_notification.json'),
  ),
  getBoardcastNotification: forMembers(json<Broadcasts>('api/push/pushes/get_push.json')),
  getBoardcastNotificationDetail: forMembers(
    json<BroadcastDetail, BroadcastKey>('api/push/pushes/get_push_notification_detail.json'),
  ),
  getListChat: forMembers(
    json<ChatRooms, { type?: RoleCode } & Partial<LastMessage>>('api/chat/room_chats/get_list.json'),
  ),
  getChatDetail: forMembers(
    json<ChatDetail, ChatParties & { kind?: string; class_lession_id?: string }>(
      'api/chat/room_chats/get_room_chat_detail.json',
    ),
  ),
  sendChat: forMembers(multipart<unknown, OutgoingMessage>('api/chat/room_chats/send.json')),
  sendChatBeforeEnrolPrivateClass: forMembers(
    json<unknown, PaymentNotice>('api/chat/room_chats/send_chat_before_enrol_private_class.json'),
  ),
  updateReadStatus: forMembers(json<unknown, ChatParties>('api/chat/room_chats/update_read_message_status.json')),
}
