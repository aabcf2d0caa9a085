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
    /** The tab that a new tab bar opens on. */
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

/** Binds one screen to a route: within, `useRole()` gives the role that `roleIn` finds in what the route was opened with. */
const boundTo =
  <Opened extends object>(roleIn: (opened: Opened) => Role) =>
  <Props extends Opened>(Screen: ComponentType<Props>) =>
    function ScreenOfRole(props: Props) {
      return (
        <RoleContext value={roleIn(props)}>
          <Screen {...props} />
        </RoleContext>
      )
    }
export const student = boundTo(() => roles.student)
export const teacher = boundTo(() => roles.teacher)

/** A route of both roles is told whose it is: by a role's code, alone or as `type`, or by `isStudent`. */
type Told = RoleCode | { type?: RoleCode; isStudent?: boolean }
const roleTold = (told?: Told) => {
  if (typeof told !== 'object') return roleOf(told)
  return told.isStudent ? roles.student : roleOf(told.type)
}
export type OpenedByEither = { route: { params?: { params?: Told } } }
export const either = boundTo(({ route }: OpenedByEither) => roleTold(route.params?.params))
