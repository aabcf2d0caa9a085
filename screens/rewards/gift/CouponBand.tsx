import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'

/** The code that a student shows at the counter. A used one is no longer readable. */
export function CouponBand({ code, isUsed }: { code: string; isUsed?: boolean }) {
  const t = useStrings()
  return (
    <View style={[styles.band, isUsed && styles.used]}>
      <KVText size="x-large" style={styles.text} {...testIdProps('txtCoupon')}>
        {isUsed ? t.redeemed : code}
      </KVText>
    </View>
  )
}

const styles = StyleSheet.create({
  band: { alignItems: 'center', alignSelf: 'stretch', padding: 12, backgroundColor: COLORS.ORANGE },
  used: { backgroundColor: COLORS.GREY_DANK },
  text: { textAlign: 'center', color: COLORS.WHITE },
})
