import type { Dispatch } from 'redux'
import type { Numeric, PlanTransaction } from '@/api/records'
import { isSameId } from '@/app/constants/utils'
import { numberLesson } from '@/state/slices/local'
import { mergeNewData } from '@/tasks'

/** Makes a listing plan the current one: the steps to its course work on it. */
export function takePlan(dispatch: Dispatch, plan: PlanTransaction, lessons: Numeric) {
  dispatch(mergeNewData(plan))
  dispatch(numberLesson(Number(lessons)))
}

/** Whether a plan still waits for its course, by a list that the server has just given. */
export const isAmong = (
  unused: readonly PlanTransaction[],
  { teacher_purchase_plan_transaction_id }: PlanTransaction,
) => unused.some(plan => isSameId(plan.teacher_purchase_plan_transaction_id, teacher_purchase_plan_transaction_id))
