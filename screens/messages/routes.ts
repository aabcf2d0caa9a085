import { later } from '@/app/navigation/bind'

/** Those that stand in a tab bar. */
export const messagesTabs = {
  ...later('InboxStudent', 'InboxTeacher'),
}

export const messagesRoutes = {
  ...later(
    'NotifyStudent',
    'NotifyTeacher',
    'NotifyDetailStudent',
    'NotificationSettingsStudent',
    'NotificationSettingsTeacher',
    'InboxStudent',
    'NotifyDetailTeacher',
    'AcceptStudentSuccess',
    'InstanceChatStudent',
    'InstanceChatTeacher',
    'RegisterCourseStudentPrivate',
    'BoardcastNotificationTeacher',
    'BoardcastNotificationDetailTeacher',
    'BoardcastNotificationCreateTeacher',
    'BoardcastNotificationCreateSuccess',
  ),
}
