import { StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { KVButton } from '@/ui/KVButton'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'

type Props = { isSent: boolean; isBeingPaid: boolean; onWithdraw: () => void }

/** The tutor can take an offer back until the student pays for it. */
export function WaitingForAnswer({ isSent, isBeingPaid, onWithdraw }: Props) {
  const t = useStrings()
  return (
    <>
      {isSent && <KVText style={styles.waiting}>{t.waiting_for_response}</KVText>}
      <KVButton
        {...testIdProps('btnWithdraw')}
        text={t.cancel}
        height={35}
        disabled={isBeingPaid}
        customColorButton={isBeingPaid ? COLORS.GREY_DANK : COLORS.WHITE}
        styleText={[styles.text, isBeingPaid && styles.disabled]}
        onPress={onWithdraw}
      />
    </>
  )
}

const styles = StyleSheet.create({
  waiting: { paddingVertical: 12, color: COLORS.WHITE },
  text: { fontSize: 16, color: COLORS.BLUE },
  disabled: { color: COLORS.WHITE },
})
