import type { Store } from 'redux'
import type { PlanTransaction } from '@/api/records'
import type { RootState } from '@/state/slices'
import { numberLesson } from '@/state/slices/local'
import { mergeNewData, updateListTeacherPurchasePlan } from '@/tasks'
import { nextCreateScreen } from '../teaching/nextCreateScreen'

/** The listing plan that a tutor has paid for becomes the current one. Names the step at which its course goes on. */
export function takePaidPlan(
  { getState, dispatch }: Pick<Store<RootState>, 'getState' | 'dispatch'>,
  paid: PlanTransaction | '',
) {
  const { checkExistPaymentMethod, createPaymentPurchasePlan, getListTeacherPurchasePlan, getListResumes } = getState()
  const { paymentPurchasePlanResponse: ordered } = createPaymentPurchasePlan
  if (paid) {
    dispatch(mergeNewData({ ...(ordered || {}), ...paid }))
    dispatch(updateListTeacherPurchasePlan([...getListTeacherPurchasePlan.teacherPurchasePlan, paid]))
    dispatch(numberLesson(Number(paid.max_lession_can_open_each_class) || getState().numberLesson.lots))
  }
  return nextCreateScreen(checkExistPaymentMethod.result, getListResumes.resumes, { needsPayout: true })
}
