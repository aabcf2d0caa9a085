import { StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { KVButton } from '@/ui/KVButton'
import { testIdProps } from '@/ui/testIdProps'

type Props = { accepting: string; onAccept: () => void; onDecline: () => void }

/** The student takes the offered time, or doesn't. */
export function LessonAnswers({ accepting, onAccept, onDecline }: Props) {
  const t = useStrings()
  const look = { height: 35, customColorButton: COLORS.WHITE, styleText: styles.text }
  return (
    <>
      <KVButton {...testIdProps('btn_accept')} {...look} text={accepting} onPress={onAccept} />
      <KVButton {...testIdProps('btn_decline')} {...look} text={t.reject} onPress={onDecline} />
    </>
  )
}

const styles = StyleSheet.create({ text: { fontSize: 16, color: COLORS.ORANGE } })
