import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { formatNumberToCurrency } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { KVTextInput } from '@/ui/KVTextInput'
import { testIdProps } from '@/ui/testIdProps'

type Props = { amount: string; editable: boolean; onChange: (typed: string) => void }

/** An amount to type, shown with separators as soon as that is done. */
export function AmountBox({ amount, editable, onChange }: Props) {
  const t = useStrings()
  const [isTyping, setTyping] = useState(false)
  const whole = amount.endsWith('.') ? `${amount}0` : amount
  return (
    <KVTextInput
      {...testIdProps('txtRedeemAmount')}
      aria-label={t.redeem_amount}
      value={isTyping ? amount : formatNumberToCurrency(whole)}
      onChangeText={typed => {
        setTyping(true)
        onChange(typed)
      }}
      onBlur={() => setTyping(false)}
      editable={editable}
      keyboardType="numeric"
      style={styles.box}
    />
  )
}

const styles = StyleSheet.create({
  box: {
    width: '50%',
    height: 40,
    paddingHorizontal: 10,
    borderWidth: 2,
    borderColor: '#E7EBF4',
    borderRadius: 4,
    textAlign: 'right',
    color: '#A6A7A9',
  },
})
