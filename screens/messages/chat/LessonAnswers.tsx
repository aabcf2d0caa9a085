import { StyleSheet } from 'react-native'
import type { ChatMessage } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { KVButton } from '@/ui/KVButton'
import { testIdProps } from '@/ui/testIdProps'
import type { Room } from './useRoom'

export type PendingProps = { proposal: ChatMessage; accepting: string; room: Room }

/** The student takes the offered time, or doesn't. */
export function LessonAnswers({ proposal, accepting, room }: PendingProps) {
  const t = useStrings()
  const answer = (kind: 'accept' | 'decline', text: string) => (
    <KVButton
      {...testIdProps(`btn_${kind}`)}
      text={text}
      height={35}
      customColorButton={COLORS.WHITE}
      styleText={styles.text}
      onPress={() => room[kind](proposal)}
    />
  )
  return (
    <>
      {answer('accept', accepting)}
      {answer('decline', t.reject)}
    </>
  )
}

const styles = StyleSheet.create({ text: { fontSize: 16, color: COLORS.ORANGE } })
