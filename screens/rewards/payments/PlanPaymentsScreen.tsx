import { Image, StyleSheet, View } from 'react-native'
import type { PlanTransaction } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_TRANSACTION_HISTORY_PRIVATE_TEACHER, IC_TRANSACTION_HISTORY_REGULAR_TEACHER } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { useSlice } from '@/state/useSlice'
import { getListTransactionHistoryPurchasePlanFail, getListTransactionHistoryPurchasePlanSuccess } from '@/tasks/money'
import { isPrivate } from '@/ui/courseRules'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'
import { momentText } from '../shared/moments'
import { TabbedLists } from '../shared/TabbedLists'
import { useList } from '../shared/useList'
import { HistoryList } from './HistoryList'

/** What a tutor has paid for listing courses. */
export function PlanPaymentsScreen() {
  const t = useStrings()
  const succeeded = useSlice('getListTransactionHistoryPurchasePlanSuccess')
  const failed = useSlice('getListTransactionHistoryPurchasePlanFail')
  const paid = useList(getListTransactionHistoryPurchasePlanSuccess, { status: '1' }, succeeded.purchasePlansSuccess)
  const unpaid = useList(getListTransactionHistoryPurchasePlanFail, { status: '0' }, failed.purchasePlansFail)
  return (
    <TabbedLists
      title={t.transactionHistory}
      loading={succeeded.loading || failed.loading}
      city
      tabs={[
        { title: t.paidSucceed, reload: paid.reload, page: <PlanPayments rows={paid.rows} /> },
        { title: t.paidFailed, reload: unpaid.reload, page: <PlanPayments rows={unpaid.rows} /> },
      ]}
    />
  )
}

const PlanPayments = ({ rows }: { rows: readonly PlanTransaction[] | undefined }) => (
  <HistoryList rows={rows} style={styles.list} row={(plan, index) => <PlanPaymentCard plan={plan} index={index} />} />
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
