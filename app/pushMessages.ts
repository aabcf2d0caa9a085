import dayjs from 'dayjs'
import { proposal, settles, TYPE_NOTIFICATION_CHAT, TYPE_NOTIFICATION_PUSH } from '@/app/constants/chat'
import { ENG, type RoleCode } from '@/app/constants/codes'
import { STUDENT_SCREEN } from '@/state/actionTypes'
import { roles, type Role } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'
import { saveLastScreen } from '@/state/session/lastScreen'
import { setCurrentScreen } from '@/state/session/signIn'
import { updateLastMessageChatStudent, updateLastMessageChatTeacher } from '@/tasks'
import { config } from './constants/config'
import { isToRead, type ScreenName } from './navigation/routeNames'
import { NavigationService } from './navigation/service'
import type { PushData } from './platform/push'
import { askBadges } from './startData'
import { store } from './store'

type Target = { role: Role; screen: ScreenName; params: PushData }
const { student, teacher } = roles

/** When the teacher's notification was opened; its page shows it as the notification's time. */
function openedAt() {
  const now = dayjs()
  const english = store.getState().i18n.lang === ENG
  return { date: now.format(english ? 'YYYY-MM-DD' : 'YYYY年 MM月 DD日'), time: now.format('HH:mm') }
}

/** What names a room or a notification. Nothing else is handed on: a chat also takes offers to send from its opener. */
const roomKey = [
  'room_id',
  'course_id',
  'course_class_id',
  'course_type_id',
  'class_lession_id',
  'teacher_id',
  'student_id',
  'kind',
]
const notificationKey = ['inbox_id', 'push_history_id']
const only = (fields: string[], data: PushData): PushData =>
  Object.fromEntries(fields.filter(field => data[field] !== undefined).map(field => [field, data[field]]))

/** Which screen a message is for. A chat names its sender's role, a notification its reader's. */
function targetOf(data: PushData): Target | undefined {
  const room = { params: only(roomKey, data) }
  const notification = { params: only(notificationKey, data) }
  const targets = new Map<string, Target>([
    [TYPE_NOTIFICATION_CHAT + student.type, { role: teacher, screen: teacher.chat, ...room }],
    [TYPE_NOTIFICATION_CHAT + teacher.type, { role: student, screen: student.chat, ...room }],
    [
      TYPE_NOTIFICATION_PUSH + teacher.type,
      { role: teacher, screen: teacher.notification, params: { ...notification.params, ...openedAt() } },
    ],
    [TYPE_NOTIFICATION_PUSH + student.type, { role: student, screen: student.notification, ...notification }],
  ])
  return targets.get(`${data.is_type_notification}${data.type}`)
}

/** A class has a room for each of its students. */
const isSameRoom = (one: PushData, other: PushData) =>
  one.course_class_id === other.course_class_id && one.student_id === other.student_id

/** Opens above whatever is being written; otherwise a side that isn't open begins anew, and where asked for the open one. */
function showTarget({ role, screen, params }: Target, anew: boolean) {
  const routes = NavigationService.getRoutes() ?? []
  const top = routes.at(-1)
  const { params: shown }: { params?: PushData } = top?.params ?? {}
  // The room in front loads by itself.
  if (top?.routeName === screen && screen === role.chat && shown && isSameRoom(shown, params)) return
  const isOpen = routes.some(({ routeName }) => routeName === role.tabBar)
  const beginsAnew = !isOpen || (anew && top?.routeName !== screen)
  if (beginsAnew && routes.every(({ routeName }) => isToRead(routeName))) resetTask(screen, role.type, params)
  else NavigationService.openAbove(screen, { params })
}

/** Leads from an opened message to its screen, or to its role's sign-in with the screen remembered. */
export function openPush(data: PushData | null, fromBackground: boolean) {
  log(data)
  const target = data && targetOf(data)
  const { currentSession, ...auth } = store.getState().auth
  if (!target || !currentSession) return
  const { role, screen, params } = target
  const sideWasShown = currentSession === role.side
  if (!sideWasShown) store.dispatch(setCurrentScreen(role.side))
  // Two cases differ for a notification opened from the background on the side that is already shown.
  const differs = fromBackground && sideWasShown && data.is_type_notification === TYPE_NOTIFICATION_PUSH
  if (auth[role.name]) return showTarget(target, differs && role === teacher)
  const top = NavigationService.getCurrentRoute()
  if (differs && role === student && top && isToRead(top.routeName)) NavigationService.replace(role.signIn)
  else NavigationService.openAbove(role.signIn)
  store.dispatch(saveLastScreen({ screen, params, type: role.type }))
}

/** What the chat list says of a message. An answer is none: it changes the proposal. */
function lastMessage({ is_json = '', content = '', kind = '' }: PushData) {
  if (settles({ is_json, content })) return {}
  return { kind, last_content: is_json === '1' || is_json === '3' ? '' : content }
}
/** The student has opened the payment of a lesson: nothing new stands in the room. */
const isPaying = ({ is_json, content }: PushData) => is_json === '1' && content?.trim() === proposal.beingPaid

/** A message that arrives while the app is open opens nothing: it brings counts and the chat list up to date. */
export function receivePush(data: PushData) {
  log(data)
  const state = store.getState()
  const { currentSession, idStudent, idTeacher } = state.auth
  const reader = currentSession === STUDENT_SCREEN ? student : teacher
  if (!currentSession) return
  if (data.is_type_notification === TYPE_NOTIFICATION_PUSH) {
    if (data.type === reader.type) askBadges()
    return
  }
  if (data.is_type_notification !== TYPE_NOTIFICATION_CHAT) return
  const writer: RoleCode = reader === student ? teacher.type : student.type
  const mine =
    reader === student ? idStudent && idStudent === data.student_id : idTeacher && idTeacher === data.teacher_id
  if (data.type !== writer || !mine) return

  const update = {
    room_id: data.room_id ?? '',
    ...lastMessage(data),
    unread_chat: data.unread_chat ?? '',
    chat_time: dayjs().add(1, 'hour').format('YYYY-MM-DD HH:mm:ss'),
  }
  if (reader === student) store.dispatch(updateLastMessageChatStudent(update))
  else if (data.content && !isPaying(data)) store.dispatch(updateLastMessageChatTeacher(update))
  askBadges()
}

/** Payloads hold what people write to each other. */
const log = (data: PushData | null) => config.DEBUG && data && console.log(data)
