import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import type { PurchasedPlanSlot } from '@/api/records'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import { nextCreateScreen } from '@/screens/shared/teaching/nextCreateScreen'
import { isAmong, takePlan } from '@/screens/shared/teaching/plans'
import { useReadiness } from '@/screens/shared/teaching/useReadiness'
import { useQuestion } from '@/state/useQuestion'
import { useSlice } from '@/state/useSlice'
import { getStatusPurchasePlanDetail } from '@/tasks'
import { KVLoading } from '@/ui/KVLoading'
import { PlanCard } from './PlanCard'

/** The plans that a tutor has bought and not yet used. Each leads to the next missing step of its course. */
export function PurchasedPlans() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { purchasePlanDetails: held } = useSlice('getStatusPurchasePlanDetail')
  const plans = useAnswer(getStatusPurchasePlanDetail, {}, { held })
  const askPlans = useQuestion(getStatusPurchasePlanDetail, () => {})
  const readiness = useReadiness()
  const [wait, isWaiting] = useWaiting()

  const createCourse = async (plan: PurchasedPlanSlot) => {
    const [brought, unused] = await wait(Promise.all([readiness.need(), askPlans()]))
    // Somebody who has gone on meanwhile isn't called back.
    if (!brought || !navigation.isFocused()) return
    // A plan that another phone has used leaves the list. Without a line its course can still be written.
    if (unused && !isAmong(unused, plan)) return plans.refresh()
    takePlan(dispatch, { ...plan, isFromPuchasePlan: true }, plan.max_lession_can_open_each_class)
    const next = nextCreateScreen(...brought, { needsPayout: true })
    // The form of another plan may be open already, and stays.
    const open = next === SCREENS.CreateCourseFillDetail ? navigation.push : navigation.navigate
    open(next, { params: true })
  }
  return (
    <>
      <RefreshingList
        from={plans}
        numColumns={2}
        style={styles.list}
        contentContainerStyle={!!plans.answer?.length && styles.cards}
        columnWrapperStyle={styles.row}
        row={plan => <PlanCard plan={plan} onCreate={() => void createCourse(plan)} />}
      />
      <KVLoading loading={isWaiting} />
    </>
  )
}

const styles = StyleSheet.create({
  list: { backgroundColor: 'transparent' },
  cards: { padding: 10, gap: 10 },
  row: { gap: 10 },
})
