import dayjs from 'dayjs'
import type { BroadcastNotice, InboxNotification, InboxNotificationDetail, MemberRoleNotification } from '@/api/records'
import { TYPE_NOTIFICATION_PUSH } from '@/app/constants/chat'
import { TYPE_STUDENT, TYPE_TEACHER } from '@/app/constants/codes'
import type { Account, Broadcast, Enrolment, Notification, Text } from '../market/types'
import { dateText, momentText, text, timeText } from '../market/values'
import { byId, nextId } from '../market/world'
import { done, type Context, type Handlers } from './handler'
import { coursePictures } from './rows'

const groups: Record<Notification['group'], Text> = {
  1: text('System maintenance', '系統維護'),
  2: text('Promotion', '推廣'),
  3: text('Course information', '課程資訊'),
  4: text('Payment information', '付款資訊'),
  5: text('Announcement', '系統公告'),
}
const texts = {
  saved: text('Your notification settings are saved.', '通知設定已儲存。'),
}

type News = Pick<Notification, 'memberId' | 'role' | 'group' | 'title' | 'summary'> & Partial<Notification>
/** Which pushes a member can do without, by group. An announcement always comes. */
const kinds: Partial<Record<Notification['group'], keyof Account['pushes']>> = {
  1: 'maintenance',
  2: 'promotion',
  3: 'course',
  4: 'payment',
}
/** Puts a notification in a member's inbox and pushes it to the member's phones. */
export function notify(news: News, { world, push }: Pick<Context, 'world' | 'push'>) {
  const notification = {
    text: news.summary,
    ...news,
    id: nextId(world.notifications),
    created: new Date(),
    read: false,
  }
  world.notifications.push(notification)
  const kind = kinds[news.group]
  if (kind && !world.account(news.role, news.memberId).pushes[kind]) return
  push(news.role, news.memberId, {
    is_type_notification: TYPE_NOTIFICATION_PUSH,
    type: news.role,
    inbox_id: notification.id,
    push_history_id: notification.id,
    unread: '1',
  })
}

type Market = Pick<Context, 'world' | 'push'>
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

const inbox = ({ world, role, account }: Context) =>
  world.notifications
    .filter(row => row.memberId === account.id && row.role === role)
    .sort((one, other) => +other.created - +one.created)

function inboxRow(row: Notification, { world, say }: Context): InboxNotification {
  const course = row.classId ? world.courseOf({ classId: row.classId }) : undefined
  const sent = dayjs(row.created)
  return {
    inbox_id: row.id,
    push_history_id: row.id,
    push_group: row.group,
    push_group_name: say(groups[row.group]),
    pushed_time: sent.format('YYYY-MM-DD HH:mm'),
    date: sent.format('YYYY-MM-DD'),
    time: sent.format('HH:mm'),
    title: say(row.title),
    short_description: say(row.summary),
    course_title: course ? say(course.title) : '',
    image: course ? coursePictures(course) : [],
    unread: row.read ? 0 : 1,
  }
}

/** A sign-up that waits for the teacher brings what the answer needs. */
function inboxDetail(row: Notification, context: Context): InboxNotificationDetail {
  const { world, say } = context
  const detail = { ...inboxRow(row, context), long_description: say(row.text), code: '' }
  if (!row.classId) return detail
  const courseClass = world.courseClass(row.classId)
  const [first] = world.lessonsOf(courseClass)
  const course = world.course(courseClass.courseId)
  const enrolment = row.enrolmentId ? world.enrolment(row.enrolmentId) : undefined
  const student = enrolment && world.student(enrolment.studentId)
  return {
    ...detail,
    code: courseClass.code,
    status: world.statusOf(courseClass),
    teacher_id: course.teacherId,
    course_id: course.id,
    course_class_id: courseClass.id,
    course_type_id: course.type,
    ...(first && {
      start_day: dateText(first.start),
      start_time: timeText(first.start).slice(0, 5),
      end_time: timeText(first.end).slice(0, 5),
    }),
    ...(enrolment &&
      student && {
        is_accept_message: enrolment.status === '1',
        student_course_payment_transaction_id: enrolment.id,
        class_lession_id: enrolment.lessonIds[0] ?? '',
        student_id: student.id,
        student_name: `${student.firstName} ${student.lastName}`,
        student_avatar: student.picture,
      }),
  }
}

const switches = {
  push_course_information: 'course',
  push_payment: 'payment',
  push_marketing_promotions: 'promotion',
  push_system_maintenance_kelvora_notice: 'maintenance',
} as const satisfies Record<keyof MemberRoleNotification, keyof Account['pushes']>
const wanted = Object.entries(switches) as [keyof MemberRoleNotification, keyof Account['pushes']][]

const broadcastRow = ({ id, title, text: content, courseIds, created }: Broadcast): BroadcastNotice => ({
  Push: { id, created: momentText(created) },
  PushLanguage: [{ title, short_description: content, long_description: content }],
  course: { id: courseIds[0] },
})
const courseTitle = (courseId: string, { world, say }: Context) => ({
  Course: { id: courseId },
  CourseLanguage: [{ course_title: say(world.course(courseId).title) }],
})

export const notifications: Handlers = {
  getListNotification: (_, context) => inbox(context).map(row => inboxRow(row, context)),
  getNumberNotificationUnread: (_, context) => inbox(context).filter(({ read }) => !read).length,
  getPushDetail({ inbox_id: id }, context) {
    const row = byId(inbox(context), id)
    // A sign-up stays unread until it is answered.
    const detail = inboxDetail(row, context)
    row.read ||= !detail.is_accept_message
    return detail
  },
  readAllNotification(_, context) {
    for (const row of inbox(context)) row.read = true
    return {}
  },

  getNotificationSetting: (_, { account: { pushes } }) => ({
    MemberRoleNotification: Object.fromEntries(wanted.map(([field, kind]) => [field, pushes[kind] ? '1' : '0'])),
  }),
  updateNotificationSetting({ notification }, { account, say }) {
    const [chosen]: MemberRoleNotification[] = JSON.parse(notification)
    for (const [field, kind] of wanted) account.pushes[kind] = chosen[field] !== '0'
    return done(say(texts.saved))
  },

  getBoardcastNotification: (_, context) => {
    const { world, teacher } = context
    return {
      pushes: world.broadcasts.filter(({ teacherId }) => teacherId === teacher.id).map(broadcastRow),
      courses: world.courses
        .filter(({ teacherId }) => teacherId === teacher.id)
        .map(({ id }) => courseTitle(id, context)),
    }
  },
  getBoardcastNotificationDetail({ push_id: id }, context) {
    const { world, teacher } = context
    const own = world.broadcasts.filter(({ teacherId }) => teacherId === teacher.id)
    const broadcast = byId(own, id)
    return {
      push: broadcastRow(broadcast),
      courses: broadcast.courseIds.map(courseId => courseTitle(courseId, context)),
    }
  },
  getBoardcastNotificationCreate({ course_id: courseIds, title, description }, context) {
    const { world, teacher } = context
    const own = courseIds.filter(id => world.course(id).teacherId === teacher.id)
    const broadcast = { teacherId: teacher.id, courseIds: own, title, text: description, created: new Date() }
    world.broadcasts.unshift({ id: nextId(world.broadcasts), ...broadcast })
    const students = world.enrolments.filter(row => row.status === '3' && own.includes(world.courseOf(row).id))
    const news = { role: TYPE_STUDENT, group: 5, title: text(title), summary: text(description) } as const
    for (const [memberId, { classId }] of new Map(students.map(row => [row.studentId, row])))
      notify({ ...news, memberId, classId }, context)
    return {}
  },
}
