import { TYPE_NOTIFICATION_PUSH } from '@/app/constants/chat'
import { TYPE_STUDENT, TYPE_TEACHER } from '@/app/constants/codes'
import type { Account, Enrolment, Notification, Text } from '../market/types'
import { text } from '../market/values'
import { nextId } from '../market/world'
import type { Context } from './handler'

type Market = Pick<Context, 'world' | 'push'>
type News = Pick<Notification, 'memberId' | 'role' | 'group' | 'title' | 'summary'> & Partial<Notification>
/** Which pushes a member can do without, by group. An announcement always comes. */
const kinds: Partial<Record<Notification['group'], keyof Account['pushes']>> = {
  1: 'maintenance',
  2: 'promotion',
  3: 'course',
  4: 'payment',
}
/** Puts a notification in a member's inbox and pushes it to the member's phones. */
export function notify(news: News, { world, push }: Market) {
  const notification = {
    text: news.summary,
    ...news,
    id: nextId(world.notifications),
    created: new Date(),
    read: false,
  }
  world.notifications.push(notification)
  const { pushes, language } = world.account(news.role, news.memberId)
  const kind = kinds[news.group]
  if (kind && !pushes[kind]) return
  push(news.role, news.memberId, {
    is_type_notification: TYPE_NOTIFICATION_PUSH,
    type: news.role,
    title: news.title[language],
    inbox_id: notification.id,
    push_history_id: notification.id,
    unread: '1',
  })
}

/** Tells the teacher what a student has done with an enrolment. */
export function tellTeacher({ studentId, classId }: Enrolment, title: Text, market: Market, enrolmentId?: string) {
  const { teacherId, title: course } = market.world.courseOf({ classId })
  const { firstName } = market.world.student(studentId)
  const summary = text(`${firstName}: ${course.eng}`, `${firstName}：${course.zho}`)
  notify({ memberId: teacherId, role: TYPE_TEACHER, group: 3, title, summary, classId, enrolmentId }, market)
}
/** Tells the student what has become of an enrolment, and why. */
export function tellStudent(
  { studentId, classId }: Enrolment,
  title: Text,
  market: Market,
  { reason = '', group = 3 }: { reason?: string; group?: Notification['group'] } = {},
) {
  const { eng, zho } = market.world.courseOf({ classId }).title
  const summary = reason ? text(`${eng}: ${reason}`, `${zho}：${reason}`) : text(eng, zho)
  notify({ memberId: studentId, role: TYPE_STUDENT, group, title, summary, classId }, market)
}
