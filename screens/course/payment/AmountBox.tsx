import { StyleSheet, View } from 'react-native'
import { formatNumberToCurrency } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { KVText } from '@/ui/KVText'
import { KVTextInput } from '@/ui/KVTextInput'
import { testIdProps } from '@/ui/testIdProps'

type Props = { amount: string; editable: boolean; onChange: (typed: string) => void }

/** An amount to type. It is read with separators, which the box itself doesn't hold. */
export function AmountBox({ amount, editable, onChange }: Props) {
  const t = useStrings()
  return (
    <View style={styles.box}>
      <KVTextInput
        {...testIdProps('txtRedeemAmount')}
        aria-label={t.redeem_amount}
        value={amount}
        onChangeText={onChange}
        editable={editable}
        keyboardType="numeric"
        style={styles.input}
      />
      <View aria-hidden style={styles.shown}>
        <KVText numberOfLines={1} style={styles.text}>
          {formatNumberToCurrency(amount.endsWith('.') ? `${amount}0` : amount)}
        </KVText>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: '50%', height: 40, borderWidth: 2, borderColor: '#E7EBF4', borderRadius: 4 },
  input: { flex: 1, minWidth: 0, paddingHorizontal: 10, textAlign: 'right', color: 'transparent' },
  shown: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingHorizontal: 10, pointerEvents: 'none' },
  text: { textAlign: 'right', color: '#A6A7A9' },
})
