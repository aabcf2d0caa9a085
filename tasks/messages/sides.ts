import type { RootState } from '@/state/slices'
import {
  getBadgeNumberStudent,
  getBadgeNumberTeacher,
  updateBadgeInboxStudent,
  updateBadgeInboxTeacher,
  updateBadgeNotificationStudent,
  updateBadgeNotificationTeacher,
} from './badges'
import { getChatDetailStudent, getChatDetailTeacher } from './chat'
import { getListChatStudent, getListChatTeacher } from './chatRooms'
import {
  getListNotificationStudent,
  getListNotificationTeacher,
  updateItemNotificationReadStudent,
  updateItemNotificationReadTeacher,
  updateReadAllNotificationStudent,
  updateReadAllNotificationTeacher,
} from './notifications'

/** Where the operations on messages differ by role, and what the store holds of them. */
export const messagesOf = {
  student: {
    loadRoom: getChatDetailStudent,
    loadRooms: getListChatStudent,
    rooms: ({ getListChat }: RootState) => getListChat.listChatsStudent,
    loadNotifications: getListNotificationStudent,
    notifications: ({ getListNotificationStudent: list }: RootState) => list.notificationsStudent,
    markNotification: updateItemNotificationReadStudent,
    markAll: updateReadAllNotificationStudent,
    count: getBadgeNumberStudent,
    unreadChat: updateBadgeInboxStudent,
    unreadNotification: updateBadgeNotificationStudent,
  },
  teacher: {
    loadRoom: getChatDetailTeacher,
    loadRooms: getListChatTeacher,
    rooms: ({ getListChat }: RootState) => getListChat.listChatsTeacher,
    loadNotifications: getListNotificationTeacher,
    notifications: ({ getListNotificationTeacher: list }: RootState) => list.notificationsTeacher,
    markNotification: updateItemNotificationReadTeacher,
    markAll: updateReadAllNotificationTeacher,
    count: getBadgeNumberTeacher,
    unreadChat: updateBadgeInboxTeacher,
    unreadNotification: updateBadgeNotificationTeacher,
  },
}
