import { StyleSheet, View } from 'react-native'
import type { Numeric } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { KVText } from '@/ui/KVText'
import { paidText } from '../shared/amounts'

type Props = { label: string; amount: Numeric; bold?: boolean }

/** One figure of an income. */
export const IncomeRow = ({ label, amount, bold }: Props) => (
  <View style={styles.row}>
    <KVText size="medium" style={[styles.label, bold && styles.bold]}>
      {label}
    </KVText>
    <KVText size="medium" style={[styles.amount, bold && styles.bold]}>
      {paidText(amount)}
    </KVText>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  label: { flexShrink: 1, color: COLORS.GREY_COLOR_PROFILE },
  amount: { textAlign: 'right', color: COLORS.GREY_COLOR_PROFILE },
  bold: { fontWeight: '800' },
})
