import dayjs from 'dayjs'
import { API_SUCCESS, API_SUCCESS_BUT_NOT_DATA } from '@/api/codes'
import type { ChatDetail, ChatMessage } from '@/api/records'
import {
  KIND_SWAP,
  POSITION_CHAT_LEFT,
  POSITION_CHAT_RIGHT,
  TYPE_NOTIFICATION_CHAT,
  proposal as contents,
} from '@/app/constants/chat'
import { TYPE_STUDENT, TYPE_TEACHER } from '@/app/constants/codes'
import type { Account, Message, Room } from '../market/types'
import { momentText } from '../market/values'
import { nextId } from '../market/world'
import { unreadIn } from './foundation'
import { Answer, type Context, type Handlers } from './handler'
import { attending, slotText } from './lessons'
import { taughtClass } from './rosters'
import { coursePictures, prices } from './rows'
import { swapLesson } from './swaps'

const otherRole = { [TYPE_STUDENT]: TYPE_TEACHER, [TYPE_TEACHER]: TYPE_STUDENT } as const

/** The room of a class; for a teacher, of a class of their own. */
function openRoom(studentId: string, classId: string, context: Context): Room {
  const { world, role } = context
  if (role === TYPE_TEACHER) taughtClass(classId, context)
  const known = world.rooms.find(room => room.studentId === studentId && room.classId === classId)
  const room = known ?? { id: nextId(world.rooms), studentId, classId, lessonId: '', messages: [] }
  if (!known) world.rooms.push(room)
  return room
}
const partiesOf = (room: Room, { world }: Context) => ({
  [TYPE_STUDENT]: world.student(room.studentId),
  [TYPE_TEACHER]: world.teacher(world.courseOf(room).teacherId),
})
const slotOf = ({ start_time, end_time }: Message['sent']) => ({
  start: dayjs(start_time).toDate(),
  end: dayjs(end_time).toDate(),
})

/** Brings a message to the other side's phones, as texts alone. */
function pushMessage(room: Room, sent: Message['sent'], context: Context) {
  const { world, role, push } = context
  const reader = otherRole[role]
  const parties = partiesOf(room, context)
  const course = world.courseOf(room)
  const data = {
    ...sent,
    is_type_notification: TYPE_NOTIFICATION_CHAT,
    type: role,
    teacher_id: course.teacherId,
    student_id: room.studentId,
    room_id: room.id,
    unread_chat: unreadIn(room, reader),
    course_class_id: room.classId,
    course_id: course.id,
    course_type_id: course.type,
    course_title: course.title[parties[reader].language],
    [role === TYPE_STUDENT ? 'student_avatar' : 'teacher_avatar']: parties[role].picture,
    ...(sent.start_time && { display_date: slotText(slotOf(sent), parties[reader].language) }),
  }
  push(
    reader,
    parties[reader].id,
    Object.fromEntries(Object.entries(data).map(([name, value]) => [name, String(value)])),
  )
}

/** The student takes the lesson that the teacher offered, which may be a time of its own. */
function moveLesson(room: Room, offer: Message['sent'], { world }: Context) {
  const from = world.lessons.find(({ id }) => id === offer.class_lession_id)
  const place = from && attending(from, world).find(({ studentId }) => studentId === room.studentId)
  if (!place) return
  const offered = world.lessons.find(({ id }) => id === offer.swap_class_lession_id)
  const to = offered ?? { ...from, ...slotOf(offer), id: nextId(world.lessons) }
  if (!offered) world.lessons.push(to)
  swapLesson(place, from, to, world)
}

/** An answer or a withdrawal changes the offers for its time; it is no message of its own. */
function settleOffers(room: Room, answer: Message['sent'], context: Context) {
  for (const { sent } of room.messages) {
    if (sent.content !== contents.waiting || sent.start_time !== answer.start_time || sent.end_time !== answer.end_time)
      continue
    sent.content = answer.content
    if (answer.content === contents.accepted && Number(sent.kind) === KIND_SWAP) moveLesson(room, sent, context)
  }
}

const settling: string[] = [contents.accepted, contents.declined, contents.withdrawn]
const shapes = ['1', '2', '3'] as const

function messageRow({ from, sent }: Message, sender: Account, { role, language }: Context): ChatMessage {
  return {
    ...sent,
    kind: String(sent.kind),
    position: from === role ? POSITION_CHAT_RIGHT : POSITION_CHAT_LEFT,
    avatar: sender.picture,
    ...(sent.start_time && { display_date: slotText(slotOf(sent), language) }),
  }
}

export const chat: Handlers = {
  sendChat({ language, device_token, token, type, sender_id, receiver_id, ...request }, context) {
    const { role, account, pictures } = context
    const room = openRoom(role === TYPE_STUDENT ? account.id : receiver_id, request.course_class_id, context)
    const is_json = shapes.find(shape => shape === request.is_json) ?? '2'
    const sent = { ...request, is_json, content: pictures[0] ?? request.content }
    if (is_json === '1' && settling.includes(sent.content)) settleOffers(room, sent, context)
    else room.messages.push({ from: role, created: new Date(), read: false, sent })
    pushMessage(room, sent, context)
    return {}
  },
  /** The teacher can't withdraw an offer that is being paid for; nothing enters the room. */
  sendChatBeforeEnrolPrivateClass({ language, device_token, token, type, sender_id, receiver_id, ...sent }, context) {
    pushMessage(openRoom(context.student.id, sent.course_class_id, context), sent, context)
    return {}
  },

  getChatDetail({ student_id: studentId, course_class_id: classId }, context) {
    const { world, role, account, say } = context
    const room = openRoom(role === TYPE_STUDENT ? account.id : studentId, classId, context)
    for (const message of room.messages) message.read ||= message.from !== role
    const parties = partiesOf(room, context)
    const other = parties[otherRole[role]]
    const company = 'kind' in other && other.kind === '1'
    const course = world.courseOf(room)
    const courseClass = world.courseClass(room.classId)
    const detail: ChatDetail = {
      detail: room.messages.map(message => messageRow(message, parties[message.from], context)).reverse(),
      RoomChat: { student_id: room.studentId, course_class_id: room.classId, class_lession_id: room.lessonId },
      CourseClass: {
        course_id: course.id,
        course_class_id: courseClass.id,
        course_type_id: course.type,
        course_title: say(course.title),
        code: courseClass.code,
        district_name: say(world.district(courseClass.districtId).name),
        image: coursePictures(course),
        price: prices(courseClass, world).price,
        list_register_date_time: world
          .lessonsOf(courseClass)
          .filter(lesson => attending(lesson, world).length)
          .map(({ start, end }) => ({ start_time: momentText(start), end_time: momentText(end) })),
      },
      course_type_id: course.type,
      teacher_type: company ? '1' : '0',
      first_name: company ? other.lastName : other.firstName,
      name: `${other.firstName} ${other.lastName}`,
    }
    return new Answer(room.messages.length ? API_SUCCESS : API_SUCCESS_BUT_NOT_DATA, '', detail)
  },
  updateReadStatus({ student_id: studentId, course_class_id: classId }, context) {
    const { role, account } = context
    const room = openRoom(role === TYPE_STUDENT ? account.id : studentId, classId, context)
    for (const message of room.messages) message.read ||= message.from !== role
    return {}
  },
}
