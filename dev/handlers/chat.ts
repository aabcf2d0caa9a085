import { API_SUCCESS, API_SUCCESS_BUT_NOT_DATA } from '@/api/codes'
import type { ChatDetail, ChatMessage } from '@/api/records'
import { POSITION_CHAT_LEFT, POSITION_CHAT_RIGHT, proposal as contents } from '@/app/constants/chat'
import { TYPE_STUDENT } from '@/app/constants/codes'
import type { Account, Message } from '../market/types'
import { momentText } from '../market/values'
import { Answer, refuse, type Context, type Handlers } from './handler'
import { attending } from './lessons'
import { settleOffers, swapFault } from './offers'
import { enrolmentPrice } from './prices'
import { markRead, offerTexts, openRoom, otherRole, partiesOf, pushMessage, roomRow, roomsOf } from './rooms'
import { coursePictures } from './rows'

const settling: string[] = [contents.accepted, contents.declined, contents.withdrawn]
const shapes = ['1', '2', '3'] as const

function messageRow({ from, sent }: Message, sender: Account, { role, language, world }: Context): ChatMessage {
  return {
    ...sent,
    kind: String(sent.kind),
    position: from === role ? POSITION_CHAT_RIGHT : POSITION_CHAT_LEFT,
    avatar: sender.picture,
    ...offerTexts(sent, language, world),
  }
}

export const chat: Handlers = {
  getListChat(_, context) {
    const detail = roomsOf(context.account, context).map(room => roomRow(room, context))
    return { total: detail.length, detail }
  },
  sendChat({ language, device_token, token, type, sender_id, receiver_id, ...request }, context) {
    const { role, account, pictures } = context
    const room = openRoom(role === TYPE_STUDENT ? account.id : receiver_id, request.course_class_id, context)
    const is_json = shapes.find(shape => shape === request.is_json) ?? '2'
    const sent = { ...request, is_json, content: pictures[0] ?? request.content }
    const fault = swapFault(room, sent, context.world)
    if (fault) refuse(context.say(fault))
    if (is_json === '1' && settling.includes(sent.content)) settleOffers(room, sent, context.world)
    else room.messages.push({ from: role, created: new Date(), unreadBy: otherRole[role], sent })
    pushMessage(room, role, sent, context)
    return {}
  },
  /** The teacher can't withdraw an offer that is being paid for; nothing enters the room. */
  sendChatBeforeEnrolPrivateClass({ language, device_token, token, type, sender_id, receiver_id, ...sent }, context) {
    const room = openRoom(context.student.id, sent.course_class_id, context)
    settleOffers(room, sent, context.world)
    pushMessage(room, TYPE_STUDENT, sent, context)
    return {}
  },

  getChatDetail({ student_id: studentId, course_class_id: classId }, context) {
    const { world, role, account, say } = context
    const room = openRoom(role === TYPE_STUDENT ? account.id : studentId, classId, context)
    markRead(room, role)
    const parties = partiesOf(room, world)
    const other = parties[otherRole[role]]
    const company = 'kind' in other && other.kind === '1'
    const course = world.courseOf(room)
    const courseClass = world.courseClass(room.classId)
    const detail: ChatDetail = {
      detail: room.messages.map(message => messageRow(message, parties[message.from], context)).reverse(),
      RoomChat: { student_id: room.studentId, course_class_id: room.classId, class_lession_id: '' },
      CourseClass: {
        course_id: course.id,
        course_class_id: courseClass.id,
        course_type_id: course.type,
        course_title: say(course.title),
        status: world.statusOf(courseClass),
        code: courseClass.code,
        district_name: say(world.district(courseClass.districtId).name),
        image: coursePictures(course),
        price: enrolmentPrice(courseClass, world),
        list_register_date_time: world
          .allLessonsOf(courseClass)
          .filter(lesson => attending(lesson, world).length)
          .map(({ start, end }) => ({ start_time: momentText(start), end_time: momentText(end) })),
      },
      course_type_id: course.type,
      teacher_type: company ? '1' : '0',
      first_name: company ? other.lastName : other.firstName,
      name: `${other.firstName} ${other.lastName}`.trim(),
    }
    return new Answer(room.messages.length ? API_SUCCESS : API_SUCCESS_BUT_NOT_DATA, '', detail)
  },
  updateReadStatus({ student_id: studentId, course_class_id: classId }, context) {
    const { role, account } = context
    const room = openRoom(role === TYPE_STUDENT ? account.id : studentId, classId, context)
    markRead(room, role)
    return {}
  },
}
