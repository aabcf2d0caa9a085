import type { Store } from 'redux'
import type { PlanTransaction } from '@/api/records'
import { SCREENS } from '@/app/navigation/routeNames'
import type { RootState } from '@/state/slices'
import { mergeNewData, updateListTeacherPurchasePlan } from '@/tasks/money'

/** The listing plan that a tutor has paid for becomes the current one. Names the step at which its course goes on. */
export function takePaidPlan(
  { getState, dispatch }: Pick<Store<RootState>, 'getState' | 'dispatch'>,
  paid: PlanTransaction | '',
) {
  const { checkExistPaymentMethod, createPaymentPurchasePlan, getListTeacherPurchasePlan, getListResumes } = getState()
  const { result: account } = checkExistPaymentMethod
  const { paymentPurchasePlanResponse: ordered } = createPaymentPurchasePlan
  if (paid) {
    dispatch(mergeNewData({ ...(ordered || {}), ...paid }))
    dispatch(updateListTeacherPurchasePlan([...getListTeacherPurchasePlan.teacherPurchasePlan, paid]))
  }
  if (!account || !account.is_exist_payment_method || !account.is_exist_br_image)
    return SCREENS.CreateCourseAccountVerification
  return getListResumes.resumes.length ? SCREENS.CreateCourseFillDetail : SCREENS.CreateCourseIntroduceYourself
}
