import { useStore } from 'react-redux'
import type { CourseType, Numeric, PlanTransaction } from '@/api/records'
import { draftOf } from '@/screens/shared/teaching/courseDrafts'
import { isAmong } from '@/screens/shared/teaching/plans'
import type { RootState } from '@/state/slices'
import { useQuestion } from '@/state/useQuestion'
import { getListTeacherPurchasePlan } from '@/tasks'

/**
 * A free plan that wasn't used, or whose reply was lost, stands among those that wait for their course, and serves like a new
 * one. With `only` it must be that one. Null when there is none, and nothing when the server couldn't be asked, which the user
 * has been told.
 */
export function useRecordedPlan() {
  const { getState } = useStore<RootState>()
  const askPlans = useQuestion(getListTeacherPurchasePlan)
  return async (type: CourseType, lessons: Numeric, only?: PlanTransaction | '' | false) => {
    const plans = await askPlans({ status: '1' })
    const drafts = getState().saveValue.dataCreateCourseFillDetail
    return (
      plans &&
      (plans.findLast(
        plan =>
          Number(plan.price) === 0 &&
          plan.course_type_id === type &&
          Number(plan.max_lession_can_open_each_class) === (Number(lessons) || 1) &&
          !draftOf(drafts, plan.teacher_purchase_plan_transaction_id) &&
          (!only || isAmong([only], plan)),
      ) ??
        null)
    )
  }
}
