import { useEffect, useEffectEvent, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { ChatMessage, SessionMember } from '@/api/records'
import { KIND_SWAP, proposal as contents, says } from '@/app/constants/chat'
import { PRIVATE_COURSE } from '@/app/constants/codes'
import { strings } from '@/app/i18n'
import type { PickedPicture } from '@/app/platform/picture'
import { push, type PushData } from '@/app/platform/push'
import { isOver, timeNow } from '@/app/rules/moments'
import { momentsOf, type Slot } from '@/app/rules/slot'
import type { StudentChat, TeacherChat } from '@/screens/shared/coursePage/courseChat'
import { openEnrolment } from '@/screens/shared/coursePage/enrolment'
import { showAlert } from '@/state/alerts'
import { isUnsent, roomOf } from '@/state/chatNews'
import { roles, useRole } from '@/state/roles'
import { discardChat } from '@/state/slices/outbox'
import { buildChatMessage, updateReadStatus } from '@/tasks'
import type { RoomMessage } from './conversation'
import { partnerName } from './partnerName'
import { isFor, messageOf } from './pushed'
import { sides } from './sides'
import { useConversation } from './useConversation'

export type Chat = Partial<StudentChat & TeacherChat>
type Variant = Parameters<typeof buildChatMessage>[0]
type Own = Parameters<typeof buildChatMessage>[2]

/** One class's talk between a student and its teacher. */
export function useRoom(params: Chat, member: SessionMember) {
  const role = useRole()
  const side = sides[role.name]
  const dispatch = useDispatch()
  const [isBeingPaid, setBeingPaid] = useState(false)

  const parties = {
    course_class_id: params.course_class_id ?? '',
    teacher_id: params.teacher_id ?? '',
    student_id: params.student_id ?? '',
    [side.ownId]: member.id,
  }
  const key = { ...parties, type: role.type, [side.roomKey]: params[side.roomKey] }
  const talk = useConversation(key, member.image)
  const { loaded, messages } = talk
  const ofClass = loaded?.CourseClass
  const course = { ...params, ...ofClass }
  const isPrivate = [params.course_type_id, loaded?.course_type_id].includes(PRIVATE_COURSE)

  /** A message names the room as it was opened; the server's record fills the gaps. */
  const write = (variant: Variant, own?: Own, proposal?: ChatMessage) => {
    const room = { ...ofClass, ...params, ...parties }
    talk.send(buildChatMessage(variant, { sender_id: member.id, room, loaded: loaded?.RoomChat, proposal }, own))
  }

  const receive = useEffectEvent((data: PushData) => {
    if (!isFor({ ...parties, writer: roles[role.other].type }, data)) return
    const message = messageOf(data)
    const isPaying = says(message, contents.beingPaid)
    setBeingPaid(isPaying || (isBeingPaid && !says(message, contents.accepted, contents.declined)))
    if (!isPaying) talk.receive(message)
    if (talk.isInFront()) dispatch(updateReadStatus(parties, role.type))
  })
  useEffect(() => push.onForeground(data => receive(data)), [])

  return {
    ...talk,
    name: roomOf(key),
    title: partnerName(role.name, params, loaded),
    course,
    openCourse: side.openCourse({ known: course, loaded: ofClass }),
    isPrivate,
    isBeingPaid,
    isWaiting: messages.some(message => says(message, contents.waiting) && message.state !== 'refused'),
    say: (content: string) => write(side.text, { content }),
    show: (picture: PickedPicture) =>
      write(side.picture, { picture: [picture], width: picture.width, height: picture.height }),
    propose: (slot: Slot) => write('scheduleProposal', momentsOf(slot)),
    withdraw: (proposal: RoomMessage) =>
      talk.settle(proposal, offer =>
        offer.id && isUnsent(offer) ? void dispatch(discardChat(offer.id)) : write('withdrawal', {}, offer),
      ),
    decline: (proposal: RoomMessage) =>
      talk.settle(proposal, offer => write('studentAnswer', { content: contents.declined }, offer)),
    /**
     * A private lesson is taken by paying for it. Its hour may count as booked for a payment that this student has begun, so
     * only the server can say whether it is free.
     */
    accept: (proposal: RoomMessage) =>
      talk.settle(
        proposal,
        offer => {
          const { kind, start_time, end_time } = offer
          if (isOver(offer, timeNow())) return showAlert(strings.offered_time_has_passed)
          if (!isPrivate || Number(kind) === KIND_SWAP)
            return write('studentAnswer', { content: contents.accepted }, offer)
          const lesson = { ...course, ...parties, start_time, end_time, price_per_lession: course.price }
          openEnrolment({ ...lesson, course_type_id: PRIVATE_COURSE }, { courseLessonId: '1' })
        },
        'anew',
      ),
  }
}
export type Room = ReturnType<typeof useRoom>
