import { Image, StyleSheet, View } from 'react-native'
import {
  KIND_STUDY,
  KIND_SWAP,
  parseChatSignUp,
  STUDENT_ACCEPT_LESSON,
  STUDENT_CANCEL_LESSON,
  TEACHER_WAITING_RESPONSE,
} from '@/app/constants/chat'
import { COLORS } from '@/app/constants/colors'
import { useLanguage, useStrings } from '@/app/i18n'
import { isUnsent } from '@/state/chatNews'
import { useRole } from '@/state/roles'
import { KVText } from '@/ui/KVText'
import type { RoomMessage } from './conversation'
import { LessonAnswers } from './LessonAnswers'
import { proposedTime } from './proposedTime'
import { sides } from './sides'
import type { Room } from './useRoom'
import { WaitingForAnswer } from './WaitingForAnswer'

type Props = { proposal: RoomMessage; room: Pick<Room, 'accept' | 'decline' | 'withdraw' | 'isBeingPaid'> }

/** A lesson or a swap that the tutor offers, and what has become of it. */
export function ProposalBubble({ proposal, room }: Props) {
  const t = useStrings()
  const lang = useLanguage()
  const role = useRole()
  const { proposal: look, accept } = sides[role.name]
  const accepting = t[accept[Number(proposal.kind) === KIND_SWAP ? 'swap' : 'lesson']]
  const outcome = parseChatSignUp(proposal.content)
  return (
    <View style={[styles.box, { backgroundColor: look.color }]}>
      <KVText numberOfLines={4} style={styles.text}>
        {Number(proposal.kind) === KIND_STUDY ? t.choose_sign_up_to_scedule_this_class : t.class_swap_request}
      </KVText>
      {!!proposal.swap_course_title && <KVText style={styles.text}>{proposal.swap_course_title}</KVText>}
      <KVText style={styles.text}>{proposal.display_date || proposedTime(proposal, lang)}</KVText>
      {outcome === STUDENT_ACCEPT_LESSON && (
        <View style={styles.answer}>
          <Image source={look.check} style={styles.check} />
          <KVText style={[styles.answerText, { color: look.ink }]}>{accepting}</KVText>
        </View>
      )}
      {outcome === STUDENT_CANCEL_LESSON && (
        <View style={styles.answer}>
          <KVText style={[styles.answerText, { color: look.ink }]}>{t.decline}</KVText>
        </View>
      )}
      {outcome === TEACHER_WAITING_RESPONSE &&
        (role.isStudent ? (
          <LessonAnswers
            accepting={accepting}
            onAccept={() => room.accept(proposal)}
            onDecline={() => room.decline(proposal)}
          />
        ) : (
          <WaitingForAnswer
            isSent={!isUnsent(proposal)}
            isBeingPaid={room.isBeingPaid}
            onWithdraw={() => room.withdraw(proposal)}
          />
        ))}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: '100%', gap: 8, padding: 10, borderRadius: 4 },
  text: { color: COLORS.WHITE },
  answer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    height: 35,
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
  },
  answerText: { fontSize: 16 },
  check: { width: 20, height: 20 },
})
