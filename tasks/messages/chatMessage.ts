import type { Upload } from '@/api/endpoint'
import type { ChatDetail, ChatMessage, Numeric, OutgoingMessage } from '@/api/records'
import { isOpenOffer, KIND_CHAT, KIND_STUDY, KIND_SWAP, proposal as contents } from '@/app/constants/chat'
import { PRIVATE_COURSE } from '@/app/constants/codes'
import { removeSpace } from '@/app/constants/utils'

const course = ['course_id', 'course_title', 'course_type_id'] as const
const lesson = ['course_class_id', 'class_lession_id'] as const
const times = ['start_time', 'end_time'] as const
/** The lesson offered in exchange. */
const offered = [
  'course_class_timeslot_id',
  'swap_course_id',
  'swap_course_class_id',
  'swap_course_title',
  'swap_course_type_id',
  'swap_class_lession_id',
] as const
const slots = [...offered, 'swap_course_class_timeslot_id'] as const
type Field = (typeof course | typeof lesson | typeof times | typeof slots)[number]

/** A kind of message, and where its fields come from; one that is missing there goes out empty. */
type Variant = {
  to: 'student_id' | 'teacher_id'
  /** A withdrawal is of its proposal's kind. */
  kind?: Numeric
  is_json: OutgoingMessage['is_json']
  content?: string
  /** From what the screen was opened with. */
  room: readonly Field[]
  /** From the room as the server knows it, before the screen's own. */
  loaded?: readonly Field[]
  proposal?: readonly Field[]
  /** From the proposal too when the course is private. */
  privateProposal?: readonly Field[]
  empty?: readonly Field[]
}
const text = { kind: KIND_CHAT, is_json: '2' } as const
const picture = { kind: KIND_CHAT, is_json: '3', content: 'nlfgts_bxfpa_wew' } as const
const offer = { is_json: '1', content: contents.waiting } as const
const variants = {
  studentText: { to: 'teacher_id', ...text, room: [...course, ...lesson], empty: offered },
  studentPicture: { to: 'teacher_id', ...picture, room: [...course, ...lesson] },
  studentAnswer: {
    to: 'teacher_id',
    kind: KIND_SWAP,
    is_json: '1',
    room: ['course_type_id'],
    proposal: [...lesson, ...offered, ...times],
  },
  teacherText: {
    to: 'student_id',
    ...text,
    room: ['course_type_id', 'course_class_id'],
    loaded: ['class_lession_id'],
  },
  teacherPicture: { to: 'student_id', ...picture, room: [...course, ...lesson, ...slots] },
  swapProposal: { to: 'student_id', kind: KIND_SWAP, ...offer, room: [...course, ...lesson, ...slots] },
  scheduleProposal: { to: 'student_id', kind: KIND_STUDY, ...offer, room: ['course_type_id'], loaded: lesson },
  withdrawal: {
    to: 'student_id',
    is_json: '1',
    content: contents.withdrawn,
    room: course,
    loaded: ['class_lession_id'],
    proposal: ['course_class_id', ...slots, ...times],
    privateProposal: ['class_lession_id'],
  },
} satisfies Record<string, Variant>

type Fields = Partial<Record<Field, string>>
type Source = {
  sender_id: string
  room: Fields & { student_id?: string; teacher_id?: string }
  loaded?: ChatDetail['RoomChat']
  proposal?: ChatMessage
}
/** What the user wrote, picked or chose. */
type Own = {
  content?: string
  picture?: Upload[]
  width?: Numeric
  height?: Numeric
  start_time?: string
  end_time?: string
}

const take = (fields: readonly Field[] = [], ...from: (Fields | undefined)[]) =>
  Object.fromEntries(fields.map(field => [field, from.find(record => record?.[field])?.[field] ?? '']))

export function buildChatMessage(
  variant: keyof typeof variants,
  { sender_id, room, loaded, proposal }: Source,
  own: Own = {},
): OutgoingMessage & Own {
  const { to, kind = proposal?.kind ?? '', is_json, content = '', ...fields }: Variant = variants[variant]
  const receiver: Source['room'] = { ...room, ...(loaded?.student_id && { student_id: loaded.student_id }) }
  return {
    sender_id,
    receiver_id: receiver[to] ?? '',
    kind,
    course_class_id: '',
    class_lession_id: '',
    course_type_id: '',
    ...take(fields.empty),
    ...take(fields.room, room),
    ...take(fields.loaded, loaded, room),
    ...take(fields.proposal, proposal),
    ...(room.course_type_id === PRIVATE_COURSE && take(fields.privateProposal, proposal)),
    content,
    is_json,
    ...own,
  }
}

/** An answer settles every waiting proposal for the same time. */
export function settleProposals<Message extends Pick<ChatMessage, 'content' | 'start_time' | 'end_time'>>(
  messages: Message[],
  answer: Pick<ChatMessage, 'content' | 'start_time' | 'end_time'>,
): Message[] {
  const sameTime = (message: Message) =>
    times.every(time => message[time] && message[time].trim() === answer[time]?.trim())
  return messages.map(message =>
    isOpenOffer(message) && sameTime(message) ? { ...message, content: removeSpace(answer.content) } : message,
  )
}
