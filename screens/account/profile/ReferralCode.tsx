import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { Icon } from '@/ui/Icon'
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
      <View style={styles.code}>
        <KVText size="normal" style={styles.text}>
          {code}
        </KVText>
        <Icon name="copy" size={16} color={COLORS.WHITE} />
      </View>
    </KVTouchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  code: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { color: COLORS.WHITE },
})
