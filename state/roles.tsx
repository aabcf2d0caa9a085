import { createContext, use, type ComponentType } from 'react'
import { TYPE_STUDENT, TYPE_TEACHER, type RoleCode } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { SCREENS } from '@/app/stack/routeNames'
import { STUDENT_SCREEN, TEACHER_SCREEN, type Side } from './actionTypes'

/** Everything in which the two sides differ. Code reads the field; it never asks which side it is on. */
export const roles = {
  student: {
    name: 'student',
    isStudent: true,
    other: 'teacher',
    type: TYPE_STUDENT,
    side: STUDENT_SCREEN,
    tabBar: SCREENS.StudentNavigator,
    /** On which a new tab bar opens. */
    firstTab: SCREENS.HomeStudent,
    home: SCREENS.HomeStudent,
    profile: SCREENS.ProfileStudent,
    signIn: SCREENS.LoginStudent,
    register: SCREENS.RegisterStudent,
    inbox: SCREENS.InboxStudent,
    chat: SCREENS.InstanceChatStudent,
    notification: SCREENS.NotifyDetailStudent,
    memberId: 'idStudent',
    lostId: 'lostStudent',
    unreadChat: 'unread_chat_student',
    unreadNotification: 'unread_notification_student',
    accent: COLORS.ORANGE,
    button: COLORS.ORANGE,
  },
  teacher: {
    name: 'teacher',
    isStudent: false,
    other: 'student',
    type: TYPE_TEACHER,
    side: TEACHER_SCREEN,
    tabBar: SCREENS.TeacherNavigator,
    firstTab: SCREENS.ProfileTeacher,
    home: SCREENS.HomeTeacher,
    profile: SCREENS.ProfileTeacher,
    signIn: SCREENS.LoginTeacher,
    register: SCREENS.RegisterTeacher,
    inbox: SCREENS.InboxTeacher,
    chat: SCREENS.InstanceChatTeacher,
    notification: SCREENS.NotifyDetailTeacher,
    memberId: 'idTeacher',
    lostId: 'lostTeacher',
    unreadChat: 'unread_chat_teacher',
    unreadNotification: 'unread_notification_teacher',
    accent: COLORS.BLUE,
    button: COLORS.GREEN,
  },
} as const
export type Role = (typeof roles)[keyof typeof roles]

/** Any code but the student's counts as the teacher's. */
export const roleOf = (code: string | undefined): Role => (code === TYPE_STUDENT ? roles.student : roles.teacher)

/** The role whose side the app shows; none before it has shown one. */
export const roleOfSide = (shown: Side | '') => Object.values(roles).find(({ side }) => side === shown)

const RoleContext = createContext<Role>(roles.student)
export const useRole = () => use(RoleContext)

const on =
  (role: Role) =>
  <Props extends object>(Screen: ComponentType<Props>) =>
    function ScreenOfRole(props: Props) {
      return (
        <RoleContext value={role}>
          <Screen {...props} />
        </RoleContext>
      )
    }
/** Bind one screen to a role's route. */
export const student = on(roles.student)
export const teacher = on(roles.teacher)

export type OpenedByEither = { route: { params: { params: { type: RoleCode } } } }
/** Bind one screen to a route of both roles, whose params say which it is. */
export const either = <Props extends OpenedByEither>(Screen: ComponentType<Props>) =>
  function ScreenOfEither(props: Props) {
    return (
      <RoleContext value={roleOf(props.route.params.params.type)}>
        <Screen {...props} />
      </RoleContext>
    )
  }
