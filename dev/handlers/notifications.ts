import dayjs from 'dayjs'
import type { InboxNotification, InboxNotificationDetail, MemberRoleNotification } from '@/api/records'
import type { Account, Notification, Text } from '../market/types'
import { dateText, text, timeText } from '../market/values'
import { byId, type World } from '../market/world'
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

const inbox = ({ world, role, account }: Context) =>
  world.notifications
    .filter(row => row.memberId === account.id && row.role === role)
    .sort((one, other) => +other.created - +one.created)

/** A sign-up that was answered or withdrawn is no news any more. */
const isUnread = ({ read, enrolmentId }: Notification, world: World) =>
  !read && (!enrolmentId || world.enrolment(enrolmentId).status === '1')
export const countUnread = (context: Context) => inbox(context).filter(row => isUnread(row, context.world)).length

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
    unread: isUnread(row, world) ? 1 : 0,
  }
}

/** A sign-up that waits for the teacher brings what the answer needs. */
function inboxDetail(row: Notification, context: Context): InboxNotificationDetail {
  const { world, say } = context
  const detail = { ...inboxRow(row, context), long_description: say(row.text), code: '' }
  if (!row.classId) return detail
  const courseClass = world.courseClass(row.classId)
  const course = world.course(courseClass.courseId)
  const enrolment = row.enrolmentId ? world.enrolment(row.enrolmentId) : undefined
  const lessonId = row.lessonId ?? enrolment?.lessonIds[0]
  const lesson = world.lessons.find(({ id }) => id === lessonId) ?? world.lessonsOf(courseClass).at(0)
  const student = enrolment && world.student(enrolment.studentId)
  return {
    ...detail,
    code: courseClass.code,
    status: world.statusOf(courseClass),
    teacher_id: course.teacherId,
    course_id: course.id,
    course_class_id: courseClass.id,
    course_type_id: course.type,
    ...(lesson && {
      start_day: dateText(lesson.start),
      start_time: timeText(lesson.start).slice(0, 5),
      end_time: timeText(lesson.end).slice(0, 5),
    }),
    ...(enrolment &&
      student && {
        is_accept_message: enrolment.status === '1',
        student_course_payment_transaction_id: enrolment.id,
        class_lession_id: enrolment.lessonIds[0] ?? '',
        student_id: student.id,
        student_name: world.nameOf(enrolment),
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

export const notifications: Handlers = {
  getListNotification: (_, context) => inbox(context).map(row => inboxRow(row, context)),
  getNumberNotificationUnread: (_, context) => countUnread(context),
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
}
