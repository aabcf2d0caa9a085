import { TYPE_NOTIFICATION_PUSH } from '@/app/constants/chat'
import { ENG, TYPE_STUDENT, TYPE_TEACHER, ZHO, type LanguageCode } from '@/app/constants/codes'
import type { Account, Enrolment, Lesson, Notification, Text } from '../market/types'
import { text } from '../market/values'
import { nextId } from '../market/world'
import type { Context } from './handler'
import { slotText } from './lessons'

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

/** "Where: what", as the inbox says it. */
export const saying = (where: Text, what: Text) => text(`${where.eng}: ${what.eng}`, `${where.zho}：${what.zho}`)

/** The lessons that the news is about, of a swap the old one and the new. Without any it is about the place. */
type Lessons = { lessons?: Lesson[] }
function about({ classId, lessonIds }: Enrolment, { lessons }: Lessons, { world }: Market) {
  // A place with a single lesson is named by that.
  const told = lessons ?? (lessonIds.length === 1 ? [world.lesson(lessonIds[0])] : [])
  const { title } = world.courseOf(told.at(-1) ?? { classId })
  const named = (language: LanguageCode) => {
    const times = told.map(lesson => slotText(lesson, language)).join(' → ')
    return [title[language], times].filter(Boolean).join(language === ENG ? ', ' : '，')
  }
  const lessonId = told.at(-1)?.id ?? lessonIds[0]
  return { subject: text(named(ENG), named(ZHO)), links: { classId, lessonId } }
}

/** Tells the teacher what a student has done with an enrolment. */
export function tellTeacher(
  enrolment: Enrolment,
  title: Text,
  market: Market,
  { enrolmentId, ...which }: Lessons & { enrolmentId?: string } = {},
) {
  const { subject, links } = about(enrolment, which, market)
  const summary = saying(text(market.world.student(enrolment.studentId).firstName), subject)
  const memberId = market.world.courseOf(enrolment).teacherId
  notify({ memberId, role: TYPE_TEACHER, group: 3, title, summary, enrolmentId, ...links }, market)
}
/** Tells the student what has become of an enrolment, and why. */
export function tellStudent(
  enrolment: Enrolment,
  title: Text,
  market: Market,
  { reason, group = 3, ...which }: Lessons & { reason?: Text; group?: Notification['group'] } = {},
) {
  const { subject, links } = about(enrolment, which, market)
  const summary = reason?.eng ? saying(subject, reason) : subject
  notify({ memberId: enrolment.studentId, role: TYPE_STUDENT, group, title, summary, ...links }, market)
}
