import { Image, StyleSheet, View } from 'react-native'
import type { PlanTransaction } from '@/api/records'
import { PaymentOutcome } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { IC_TRANSACTION_HISTORY_PRIVATE_TEACHER, IC_TRANSACTION_HISTORY_REGULAR_TEACHER } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { isPrivate } from '@/app/rules/course'
import { momentText } from '@/app/rules/moments'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { TabbedPages } from '@/screens/shared/page/TabbedPages'
import { type From, useAnswer } from '@/screens/shared/page/useAnswer'
import { useSlice } from '@/state/useSlice'
import { getListTransactionHistoryPurchasePlanFail, getListTransactionHistoryPurchasePlanSuccess } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'
import { HistoryList } from './HistoryList'

/** What a tutor has paid for listing courses. */
export function PlanPaymentsScreen() {
  const t = useStrings()
  return (
    <ScreenFrame title={t.transactionHistory} city>
      <TabbedPages
        tabs={[
          { title: t.paidSucceed, page: <Paid /> },
          { title: t.paidFailed, page: <Unpaid /> },
        ]}
      />
    </ScreenFrame>
  )
}

function Paid() {
  const { idTeacher } = useSlice('auth')
  const { purchasePlansSuccess: held } = useSlice('getListTransactionHistoryPurchasePlanSuccess')
  const asked = idTeacher && { status: PaymentOutcome.PAID_SUCCESS }
  return <PlanPayments from={useAnswer(getListTransactionHistoryPurchasePlanSuccess, asked, { held })} />
}
function Unpaid() {
  const { idTeacher } = useSlice('auth')
  const { purchasePlansFail: held } = useSlice('getListTransactionHistoryPurchasePlanFail')
  const asked = idTeacher && { status: PaymentOutcome.PAID_FAIL }
  return <PlanPayments from={useAnswer(getListTransactionHistoryPurchasePlanFail, asked, { held })} />
}

const PlanPayments = ({ from }: { from: From<PlanTransaction[]> }) => (
  <HistoryList from={from} style={styles.list} row={(plan, index) => <PlanPaymentCard plan={plan} index={index} />} />
)

const PlanPaymentCard = ({ plan, index }: { plan: PlanTransaction; index: number }) => (
  <View style={styles.card}>
    <Image
      source={isPrivate(plan) ? IC_TRANSACTION_HISTORY_PRIVATE_TEACHER : IC_TRANSACTION_HISTORY_REGULAR_TEACHER}
      resizeMode="contain"
      style={styles.picture}
    />
    <View style={styles.facts}>
      <KVText size="medium" numberOfLines={5} style={styles.name} {...testIdProps(`txtName${index}`)}>
        {plan.course_type_name}
      </KVText>
      <KVText numberOfLines={3} style={styles.date} {...testIdProps(`txtDate${index}`)}>
        {momentText(plan.date, 'DD/MM/YYYY HH:mm')}
      </KVText>
    </View>
    <KVText size="medium" style={styles.price} {...testIdProps(`txtPrice${index}`)}>
      $ {plan.price}
    </KVText>
  </View>
)

const styles = StyleSheet.create({
  list: { backgroundColor: 'transparent' },
  card: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10, backgroundColor: COLORS.WHITE },
  picture: { width: 100, height: 100 },
  facts: { flex: 1, gap: 6 },
  name: { color: COLORS.BLUE },
  date: { color: COLORS.GREY_DANK },
  price: { color: COLORS.YELLOW_SEARCH },
})
