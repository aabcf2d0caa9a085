import type { Store } from 'redux'
import type { PlanTransaction } from '@/api/records'
import { SCREENS } from '@/app/stack/routeNames'
import type { RootState } from '@/state/slices'
import { updateListTeacherPurchasePlan } from '@/tasks'
import { isAmong, takePlan } from '../teaching/plans'

/**
 * The listing plan that a tutor has paid for becomes the current one. Names the step at which its course goes on: that step
 * asks what is still missing, and leads on by itself when nothing is.
 */
export function takePaidPlan(
  { getState, dispatch }: Pick<Store<RootState>, 'getState' | 'dispatch'>,
  paid: PlanTransaction,
) {
  const { createPaymentPurchasePlan, getListTeacherPurchasePlan, numberLesson } = getState()
  const { paymentPurchasePlanResponse: ordered } = createPaymentPurchasePlan
  const lessons = Number(paid.max_lession_can_open_each_class) || numberLesson.lots
  takePlan(dispatch, { ...(ordered || {}), ...paid }, lessons)
  const others = getListTeacherPurchasePlan.teacherPurchasePlan.filter(plan => !isAmong([paid], plan))
  dispatch(updateListTeacherPurchasePlan([...others, paid]))
  return SCREENS.CreateCourseAccountVerification
}
