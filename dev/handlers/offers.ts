import { isOpenOffer, KIND_STUDY, KIND_SWAP, proposal } from '@/app/constants/chat'
import { TYPE_STUDENT, TYPE_TEACHER } from '@/app/constants/codes'
import type { Enrolment, Lesson, Message, Room } from '../market/types'
import { momentText, text } from '../market/values'
import { nextId, type World } from '../market/world'
import type { Context } from './handler'
import { attending } from './lessons'
import { findRoom, pushMessage, slotOf } from './rooms'
import { notPossible, swapLesson } from './swaps'

const comesAlready = text('The student comes to this lesson already.', '學生已報讀此堂。')
export const hasPassed = text('The offered time has passed', '導師建議的時間已過')

const isOpenSwap = ({ content, kind }: Message['sent']) => content === proposal.waiting && Number(kind) === KIND_SWAP

type Times = Pick<Message['sent'], 'start_time' | 'end_time'>

/** The messages in which a teacher has offered this time. */
const offersAt = ({ messages }: Room, { start_time, end_time }: Times) =>
  messages.filter(({ sent }) => sent.is_json === '1' && sent.start_time === start_time && sent.end_time === end_time)

const comesTo = (lesson: Lesson, { studentId }: Room, world: World) =>
  attending(lesson, world).find(place => place.studentId === studentId)

/** What the student gives for the offered lesson. A time that was made for an earlier swap has no id to be named by. */
const givenLesson = ({ class_lession_id: id }: Message['sent'], room: Room, world: World) =>
  world.lessons.find(
    lesson =>
      (id ? lesson.id === id : lesson.isExtra && lesson.classId === room.classId) && comesTo(lesson, room, world),
  )
const offeredLesson = (offer: Message['sent'], { lessons }: World) =>
  lessons.find(({ id }) => id === offer.swap_class_lession_id)

/** What keeps a swap from being offered, or taken. */
export function swapFault(room: Room, sent: Message['sent'], world: World) {
  const offers = sent.content === proposal.accepted ? offersAt(room, sent).map(message => message.sent) : [sent]
  for (const offer of offers.filter(isOpenSwap)) {
    if (slotOf(offer).end < new Date()) return hasPassed
    if (!givenLesson(offer, room, world)) return notPossible
    const offered = offeredLesson(offer, world)
    // The one given up would be lost.
    if (offered && comesTo(offered, room, world)) return comesAlready
  }
}

/** The student takes the lesson that the teacher offered, which may be a time of its own. */
function moveLesson(room: Room, offer: Message['sent'], world: World) {
  const from = givenLesson(offer, room, world)
  const place = from && comesTo(from, room, world)
  if (!place) return
  const offered = offeredLesson(offer, world)
  const to = offered ?? { ...from, ...slotOf(offer), id: nextId(world.lessons), vacancy: 1, isExtra: true }
  if (!offered) world.lessons.push(to)
  swapLesson(place, from, to, world)
}

/** An answer, a withdrawal or a payment, also one that begins, changes the waiting offers for its time; it is no message. */
export function settleOffers(room: Room, answer: Pick<Message['sent'], 'content'> & Times, world: World) {
  for (const message of offersAt(room, answer).filter(({ sent }) => isOpenOffer(sent))) {
    const offer = message.sent
    offer.content = answer.content
    // What the student answers is news to the teacher.
    if (answer.content === proposal.accepted || answer.content === proposal.declined) message.unreadBy = TYPE_TEACHER
    if (answer.content === proposal.accepted && Number(offer.kind) === KIND_SWAP) moveLesson(room, offer, world)
  }
}

const timesOf = ({ start, end }: NonNullable<Enrolment['agreed']>) => ({
  start_time: momentText(start),
  end_time: momentText(end),
})
/** An offer that was answered or withdrawn can't be paid for any more. */
export function isOfferGone({ studentId, classId, agreed }: Enrolment, world: World) {
  const room = agreed && findRoom(studentId, classId, world)
  const offers = room ? offersAt(room, timesOf(agreed)) : []
  return offers.length > 0 && !offers.some(({ sent }) => isOpenOffer(sent))
}
/** The student has paid for the lesson that the teacher offered. */
export function acceptPaidOffer({ studentId, classId, agreed }: Enrolment, market: Pick<Context, 'world' | 'push'>) {
  const room = agreed && findRoom(studentId, classId, market.world)
  if (!room) return
  const answer = { content: proposal.accepted, ...timesOf(agreed) }
  settleOffers(room, answer, market.world)
  pushMessage(room, TYPE_STUDENT, { ...answer, is_json: '1', kind: KIND_STUDY }, market)
}
