import dayjs from 'dayjs'
import { TYPE_NOTIFICATION_CHAT, TYPE_NOTIFICATION_PUSH } from '@/app/constants/chat'
import { ENG } from '@/app/constants/codes'
import { roomOf } from '@/state/chatNews'
import { roles, type Role } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'
import { saveLastScreen } from '@/state/session/lastScreen'
import { setCurrentScreen } from '@/state/session/signIn'
import type { PushData } from './platform/push'
import { log } from './pushMessages'
import { isToRead, TAB_BARS, type ScreenName } from './stack/routeNames'
import { NavigationService } from './stack/service'
import { store } from './store'

const { student, teacher } = roles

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

/**
 * Which screen a message is for. A chat names its sender's role, a notification its reader's. Only the fields of `key` are
 * handed on, which name the room or the notification: a chat would also send an offer that it is opened with.
 */
const targets = new Map<string, { role: Role; screen: ScreenName; key: string[] }>([
  [TYPE_NOTIFICATION_CHAT + student.type, { role: teacher, screen: teacher.chat, key: roomKey }],
  [TYPE_NOTIFICATION_CHAT + teacher.type, { role: student, screen: student.chat, key: roomKey }],
  [TYPE_NOTIFICATION_PUSH + teacher.type, { role: teacher, screen: teacher.notification, key: notificationKey }],
  [TYPE_NOTIFICATION_PUSH + student.type, { role: student, screen: student.notification, key: notificationKey }],
])

/** When the teacher's notification was opened; its page shows it as the notification's time. */
function openedAt() {
  const now = dayjs()
  const english = store.getState().i18n.lang === ENG
  return { date: now.format(english ? 'YYYY-MM-DD' : 'YYYY年 MM月 DD日'), time: now.format('HH:mm') }
}

const isReading = () => !!NavigationService.getRoutes()?.every(({ routeName }) => isToRead(routeName))

const messageScreens = [...targets.values()].map(({ screen }) => screen)
const isRoom = (name: ScreenName) => name === student.chat || name === teacher.chat

/**
 * An open room, or the last notification, and what was read from there. Whoever taps one message after the other has each of
 * them open once, unless other work or a tab bar lies above it.
 */
function openPages(screen: ScreenName, params: PushData) {
  const routes = NavigationService.getRoutes() ?? []
  const place = routes.findLastIndex(({ routeName, params: opened }) => {
    const { params: shown = {} }: { params?: PushData } = opened ?? {}
    return routeName === screen && (!isRoom(screen) || roomOf(shown) === roomOf(params))
  })
  const above = routes.slice(place + 1).map(({ routeName }) => routeName)
  if (place === -1 || above.some(name => name in TAB_BARS || !(isToRead(name) || isRoom(name)))) return []
  const next = above.findIndex(name => messageScreens.includes(name))
  return next === -1 ? routes.slice(place) : routes.slice(place, place + 1 + next)
}

/** Opens above whatever is being written; otherwise a side that isn't open begins anew, and where asked for the open one. */
function show(screen: ScreenName, role: Role, params: PushData, anew: boolean) {
  const isOpen = NavigationService.getRoutes()?.some(({ routeName }) => routeName === role.tabBar)
  const beginsAnew = !isOpen || (anew && NavigationService.getCurrentRoute()?.routeName !== screen)
  if (beginsAnew && isReading()) return resetTask(screen, role.type, params)
  const open = openPages(screen, params).map(({ key }) => key)
  // An open room knows more of itself, and loads by itself.
  if (open.length) NavigationService.raise(open, isRoom(screen) ? undefined : { params })
  else NavigationService.openAbove(screen, { params })
}

/** Leads from an opened message to its screen, or to its role's sign-in with the screen remembered. */
export function openPush(data: PushData | null, fromBackground: boolean) {
  log(data)
  const target = data && targets.get(`${data.is_type_notification}${data.type}`)
  const { currentSession, ...auth } = store.getState().auth
  if (!target || !currentSession) return
  const { role, screen, key } = target
  const named = Object.fromEntries(key.flatMap(field => (data[field] ? [[field, data[field]]] : [])))
  const params = screen === teacher.notification ? { ...named, ...openedAt() } : named

  // The phone may still show what was written to somebody who has left it.
  const reader = screen === role.chat && data[role.isStudent ? 'student_id' : 'teacher_id']
  if (auth[role.name] && reader && reader !== auth[role.memberId])
    return void (isReading() && resetTask(role.inbox, role.type))

  const sideWasShown = currentSession === role.side
  if (!sideWasShown) store.dispatch(setCurrentScreen(role.side))
  // Two cases differ for a notification opened from the background on the side that is already shown.
  const differs = fromBackground && sideWasShown && key === notificationKey
  if (auth[role.name]) return show(screen, role, params, differs && role === teacher)
  if (differs && role === student && isReading()) NavigationService.replace(role.signIn)
  else NavigationService.openAbove(role.signIn)
  store.dispatch(saveLastScreen({ screen, params, type: role.type }))
}
