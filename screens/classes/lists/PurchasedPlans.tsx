import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import type { PurchasedPlanSlot } from '@/api/records'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { nextCreateScreen } from '@/screens/shared/nextCreateScreen'
import { RefreshingList } from '@/screens/shared/RefreshingList'
import { useHeldList } from '@/screens/shared/useHeldList'
import { numberLesson } from '@/state/slices/local'
import { useSlice } from '@/state/useSlice'
import { getStatusPurchasePlanDetail, mergeNewData } from '@/tasks/money'
import { PlanCard } from './PlanCard'

/** The plans that a tutor has bought and not yet used. Each leads to the next missing step of its course. */
export function PurchasedPlans({ reload }: { reload: () => void }) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const plans = useHeldList(useSlice('getStatusPurchasePlanDetail').purchasePlanDetails, getStatusPurchasePlanDetail)
  const { result: account } = useSlice('checkExistPaymentMethod')
  const { resumes } = useSlice('getListResumes')

  const createCourse = (plan: PurchasedPlanSlot) => {
    dispatch(numberLesson(plan.max_lession_can_open_each_class))
    dispatch(mergeNewData({ ...plan, isFromPuchasePlan: true }))
    const next = nextCreateScreen(account, resumes, { needsPayout: true })
    if (next === SCREENS.CreateCourseFillDetail) navigation.push(next, { params: true })
    else navigation.navigate(next, { params: true })
  }
  return (
    <RefreshingList
      data={plans}
      reload={reload}
      numColumns={2}
      style={styles.list}
      contentContainerStyle={!!plans?.length && styles.cards}
      columnWrapperStyle={styles.row}
      row={plan => <PlanCard plan={plan} onCreate={() => createCourse(plan)} />}
    />
  )
}

const styles = StyleSheet.create({
  list: { backgroundColor: 'transparent' },
  cards: { padding: 10, gap: 10 },
  row: { gap: 10 },
})
