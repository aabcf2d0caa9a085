import FontAwesome5 from '@expo/vector-icons/FontAwesome5'
import { StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { copy } from '@/ui/share'

/** The code by which the member wins others over; a press copies it. */
export function ReferralCode({ code }: { code: string }) {
  const t = useStrings()
  return (
    <KVTouchable testID="btnReferralCode" hitSlop={10} style={styles.row} onPress={() => copy(code)}>
      <KVText size="small" style={styles.text}>
        {t.referral_code}:{' '}
      </KVText>
      <KVText size="normal" style={styles.text}>
        {code} <FontAwesome5 solid name="paste" size={14} color={COLORS.WHITE} />
      </KVText>
    </KVTouchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  text: { color: COLORS.WHITE },
})
