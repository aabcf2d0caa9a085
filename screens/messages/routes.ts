import type { StaticScreenProps } from '@react-navigation/native'
import { forStudent, forTeacher, later } from '@/app/navigation/bind'
import type { StudentChat, TeacherChat } from '@/screens/shared/courseChat'
import { PrivateLessonSignInScreen } from './chat/PrivateLessonSignInScreen'
import { RoomScreen } from './chat/RoomScreen'

/** Those that stand in a tab bar. */
export const messagesTabs = {
  ...later('InboxStudent', 'InboxTeacher'),
}

export const messagesRoutes = {
  InstanceChatStudent: forStudent<StaticScreenProps<{ params: StudentChat }>>(() => RoomScreen),
  InstanceChatTeacher: forTeacher<StaticScreenProps<{ params: TeacherChat }>>(() => RoomScreen),
  RegisterCourseStudentPrivate: forStudent(() => PrivateLessonSignInScreen),
  ...later(
    'NotifyStudent',
    'NotifyTeacher',
    'NotifyDetailStudent',
    'NotificationSettingsStudent',
    'NotificationSettingsTeacher',
    'InboxStudent',
    'NotifyDetailTeacher',
    'AcceptStudentSuccess',
    'BoardcastNotificationTeacher',
    'BoardcastNotificationDetailTeacher',
    'BoardcastNotificationCreateTeacher',
    'BoardcastNotificationCreateSuccess',
  ),
}
