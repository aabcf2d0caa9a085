import { useStore } from 'react-redux'
import type { CourseType, Numeric } from '@/api/records'
import { draftOf } from '@/screens/shared/teaching/courseDrafts'
import type { RootState } from '@/state/slices'
import { useQuestion } from '@/state/useQuestion'
import { getListTeacherPurchasePlan } from '@/tasks'

/**
 * The free plans of one type and size that still wait for their course. Nothing comes when the server couldn't be asked, which
 * the user has been told.
 */
export function useUnusedPlans() {
  const { getState } = useStore<RootState>()
  const askPlans = useQuestion(getListTeacherPurchasePlan)
  return async (type: CourseType, lessons: Numeric) => {
    const plans = await askPlans({ status: '1' })
    const drafts = getState().saveValue.dataCreateCourseFillDetail
    return plans?.filter(
      plan =>
        Number(plan.price) === 0 &&
        plan.course_type_id === type &&
        Number(plan.max_lession_can_open_each_class) === (Number(lessons) || 1) &&
        !draftOf(drafts, plan.teacher_purchase_plan_transaction_id),
    )
  }
}
