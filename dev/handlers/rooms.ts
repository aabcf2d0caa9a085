import dayjs from 'dayjs'
import type { ChatRoom } from '@/api/records'
import { proposal, says, TYPE_NOTIFICATION_CHAT } from '@/app/constants/chat'
import { TYPE_STUDENT, TYPE_TEACHER, type LanguageCode, type RoleCode } from '@/app/constants/codes'
import type { Account, Message, Room } from '../market/types'
import { momentText } from '../market/values'
import { nextId, type World } from '../market/world'
import type { Context } from './handler'
import { slotText } from './lessons'
import { enrolmentPrice } from './prices'
import { coursePictures } from './rows'
import { taughtClass } from './taughtClasses'

/** The rooms in which students and teachers write to each other. */

export const otherRole = { [TYPE_STUDENT]: TYPE_TEACHER, [TYPE_TEACHER]: TYPE_STUDENT } as const

export const findRoom = (studentId: string, classId: string, { rooms }: World) =>
  rooms.find(room => room.studentId === studentId && room.classId === classId)
/** The room of a class, opened when it is missing; for a teacher, of a class of their own. */
export function openRoom(studentId: string, classId: string, context: Context): Room {
  const { world, role } = context
  if (role === TYPE_TEACHER) taughtClass(classId, context)
  const known = findRoom(studentId, classId, world)
  if (known) return known
  const room = {
    id: nextId(world.rooms),
    studentId: world.student(studentId).id,
    classId: world.courseClass(classId).id,
    messages: [],
  }
  world.rooms.push(room)
  return room
}
export const partiesOf = (room: Room, world: World) => ({
  [TYPE_STUDENT]: world.student(room.studentId),
  [TYPE_TEACHER]: world.teacher(world.courseOf(room).teacherId),
})
export const slotOf = ({ start_time, end_time }: Partial<Message['sent']>) => ({
  start: dayjs(start_time).toDate(),
  end: dayjs(end_time).toDate(),
})

/** What an offer says in its reader's language. */
export const offerTexts = (sent: Partial<Message['sent']>, language: LanguageCode, world: World) => ({
  ...(sent.swap_course_id && { swap_course_title: world.course(sent.swap_course_id).title[language] }),
  ...(sent.start_time && { display_date: slotText(slotOf(sent), language) }),
})

/** Neither phone shows an offer that was withdrawn. */
const isShown = ({ sent }: Message) => !says(sent, proposal.withdrawn)
export const unreadIn = ({ messages }: Room, reader: RoleCode) =>
  messages.filter(message => isShown(message) && message.unreadBy === reader).length
export function markRead({ messages }: Room, reader: RoleCode) {
  for (const message of messages) if (message.unreadBy === reader) message.unreadBy = undefined
}
/** The rooms of the side that asks, the one with the newest message first. */
export const roomsOf = ({ id }: Account, { world, role }: Context) =>
  world.rooms
    .filter(room => (role === TYPE_STUDENT ? room.studentId : world.courseOf(room).teacherId) === id)
    .filter(room => room.messages.length)
    .sort((one, other) => +other.messages.at(-1)!.created - +one.messages.at(-1)!.created)

export function roomRow(room: Room, { world, role, say }: Context): ChatRoom {
  const course = world.courseOf(room)
  const courseClass = world.courseClass(room.classId)
  const { [TYPE_TEACHER]: teacher, [otherRole[role]]: other } = partiesOf(room, world)
  const last = room.messages.at(-1)
  const shown = room.messages.findLast(isShown)?.sent
  const district = say(world.district(courseClass.districtId).name)
  return {
    room_chat_id: room.id,
    last_content: shown?.is_json === '2' ? shown.content : '',
    unread: unreadIn(room, role),
    chat_time: last ? momentText(last.created) : '',
    kind: String(shown?.kind ?? ''),
    student_id: room.studentId,
    teacher_id: teacher.id,
    first_name: other.firstName,
    last_name: other.lastName,
    teacher_type: teacher.kind,
    course_id: course.id,
    course_class_id: courseClass.id,
    class_lession_id: '',
    course_type_id: course.type,
    course_title: say(course.title),
    code: courseClass.code,
    price: enrolmentPrice(courseClass, world),
    number_student_registration: world.countTaken(courseClass),
    image: coursePictures(course),
    district_name: district,
    district,
  }
}

/** Brings a message to the other side's phones, as texts alone. */
export function pushMessage(
  room: Room,
  from: RoleCode,
  sent: Partial<Message['sent']>,
  { world, push }: Pick<Context, 'world' | 'push'>,
) {
  const reader = otherRole[from]
  const parties = partiesOf(room, world)
  const { language } = parties[reader]
  const course = world.courseOf(room)
  const data = {
    ...sent,
    is_type_notification: TYPE_NOTIFICATION_CHAT,
    type: from,
    teacher_id: course.teacherId,
    student_id: room.studentId,
    room_id: room.id,
    unread_chat: unreadIn(room, reader),
    course_class_id: room.classId,
    course_id: course.id,
    course_type_id: course.type,
    course_title: course.title[language],
    [from === TYPE_STUDENT ? 'student_avatar' : 'teacher_avatar']: parties[from].picture,
    ...offerTexts(sent, language, world),
  }
  const texts = Object.entries(data).map(([name, value]) => [name, String(value)])
  push(reader, parties[reader].id, Object.fromEntries(texts))
}
