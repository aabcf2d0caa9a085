import type { StaticScreenProps } from '@react-navigation/native'
import { forStudent, forTeacher } from '@/screens/shared/bind'
import type { StudentChat, TeacherChat } from '@/screens/shared/coursePage/courseChat'
import { PrivateLessonSignInScreen } from './chat/PrivateLessonSignInScreen'
import { RoomScreen } from './chat/RoomScreen'
import { InboxScreen } from './inbox/InboxScreen'
import { NewNoticeScreen } from './notices/NewNoticeScreen'
import { NoticeScreen } from './notices/NoticeScreen'
import { NoticeSentScreen } from './notices/NoticeSentScreen'
import { NoticesScreen } from './notices/NoticesScreen'
import { NotificationsScreen } from './notifications/NotificationsScreen'
import { StudentAcceptedScreen } from './notifications/StudentAcceptedScreen'
import { StudentNotificationScreen } from './notifications/StudentNotificationScreen'
import { TeacherNotificationScreen } from './notifications/TeacherNotificationScreen'
import { PushSettingsScreen } from './settings/PushSettingsScreen'

const InboxStudent = forStudent(() => InboxScreen)

/** Those that stand in a tab bar. */
export const messagesTabs = {
  InboxStudent,
  InboxTeacher: forTeacher(() => InboxScreen),
}

export const messagesRoutes = {
  InboxStudent,
  InstanceChatStudent: forStudent<StaticScreenProps<{ params: StudentChat }>>(() => RoomScreen),
  InstanceChatTeacher: forTeacher<StaticScreenProps<{ params: TeacherChat }>>(() => RoomScreen),
  RegisterCourseStudentPrivate: forStudent(() => PrivateLessonSignInScreen),
  NotifyStudent: forStudent(() => NotificationsScreen),
  NotifyTeacher: forTeacher(() => NotificationsScreen),
  NotifyDetailStudent: forStudent(() => StudentNotificationScreen),
  NotifyDetailTeacher: forTeacher(() => TeacherNotificationScreen),
  AcceptStudentSuccess: forTeacher(() => StudentAcceptedScreen),
  NotificationSettingsStudent: forStudent(() => PushSettingsScreen),
  NotificationSettingsTeacher: forTeacher(() => PushSettingsScreen),
  BoardcastNotificationTeacher: forTeacher(() => NoticesScreen),
  BoardcastNotificationDetailTeacher: forTeacher(() => NoticeScreen),
  BoardcastNotificationCreateTeacher: forTeacher(() => NewNoticeScreen),
  BoardcastNotificationCreateSuccess: forTeacher(() => NoticeSentScreen),
}
