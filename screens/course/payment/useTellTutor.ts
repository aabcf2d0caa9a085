import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { KIND_STUDY, proposal } from '@/app/constants/chat'
import { PRIVATE_COURSE } from '@/app/constants/codes'
import { useRole } from '@/state/roles'
import { sendChatBeforeEnrolPrivateClass } from '@/tasks'
import type { OrderedPlace } from './enrolmentOrder'

/** The tutor can't withdraw a private lesson any more that the student is about to pay for. */
export function useTellTutor({ class_lession_id, student_id = '', teacher_id = '', ...lesson }: OrderedPlace) {
  const { type } = useRole()
  const dispatch = useDispatch()
  const tell = useEffectEvent(() => {
    if (lesson.course_type_id !== PRIVATE_COURSE) return
    const message = { kind: KIND_STUDY, content: proposal.beingPaid, is_json: '1' } as const
    const parties = { sender_id: student_id, receiver_id: teacher_id }
    dispatch(sendChatBeforeEnrolPrivateClass({ ...lesson, ...parties, ...message }, type))
  })
  useEffect(() => tell(), [])
}
