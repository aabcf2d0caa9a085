import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { formatNumberToCurrency } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { FieldError } from '@/ui/FieldError'
import { KVText } from '@/ui/KVText'
import { AmountBox } from './AmountBox'
import { RadioRow } from './RadioRow'
import type { useCredits } from './useCredits'

type Props = Pick<ReturnType<typeof useCredits>, 'balance' | 'credits' | 'choose'> & {
  /** Of the choice, with what is wrong about it. */
  ref: Ref<View>
}

/** Lets the student pay with credits, and shows what is left to pay then. */
export function CreditsBlock({ ref, balance, credits, choose }: Props) {
  const t = useStrings()
  const { areSpent, amount, due } = credits
  const isEmpty = !balance || balance <= 0
  return (
    <>
      <SectionHeading text={t.payment_summary} />
      <View style={styles.row}>
        <View style={styles.balance}>
          <KVText size="medium">{t.your_account_balance}</KVText>
          <KVText size="xx-small" style={styles.note}>
            {t.credits_description}
          </KVText>
        </View>
        <KVText testID="txtBalance" size="medium">
          {balance !== undefined && `HK $${formatNumberToCurrency(balance)}`}
        </KVText>
      </View>
      <View ref={ref} role="radiogroup" style={styles.choices}>
        <View style={styles.row}>
          <RadioRow
            testID="radRedeem"
            text={t.redeem_amount}
            checked={areSpent}
            disabled={isEmpty}
            onPress={() => choose('all')}
            style={styles.choice}
          />
          <AmountBox amount={balance === 0 ? '0' : amount} editable={areSpent} onChange={typed => choose({ typed })} />
        </View>
        <FieldError text={areSpent && !amount ? t.please_input_redeem_amount : ''} />
        <RadioRow
          testID="radDoNotRedeem"
          text={t.do_not_redeem}
          checked={!areSpent}
          disabled={isEmpty}
          onPress={() => choose('none')}
        />
      </View>
      <View style={styles.divider} />
      <KVText testID="txtTotal" size="medium" style={styles.total}>
        {t.total_price} {balance !== undefined && `HK $${formatNumberToCurrency(due.toFixed(2))}`}
      </KVText>
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  balance: { flex: 1, gap: 4 },
  note: { color: COLORS.ORANGE },
  choices: { gap: 10 },
  choice: { flex: 1 },
  divider: { height: 1, backgroundColor: '#A2A3A5' },
  total: { textAlign: 'right' },
})
