import { useStore } from 'react-redux'
import type { PlanTransaction } from '@/api/records'
import type { RootState } from '@/state/slices'
import { saveCreateCourseFillDetail, type CourseDraft } from '@/state/slices/local'

/** Keeps one unfinished form for each plan. */
export function useDrafts(plan: PlanTransaction | '') {
  const { dispatch, getState } = useStore<RootState>()
  const id = plan && String(plan.teacher_purchase_plan_transaction_id)
  const others = () => getState().saveValue.dataCreateCourseFillDetail.filter(draft => !(id in draft))
  return {
    keep: (form: CourseDraft) => id && dispatch(saveCreateCourseFillDetail([...others(), { [id]: form }])),
    drop: () => dispatch(saveCreateCourseFillDetail(others())),
  }
}
