import type { Dispatch } from 'redux'
import type { Numeric, PlanTransaction } from '@/api/records'
import { numberLesson } from '@/state/slices/local'
import { mergeNewData } from '@/tasks'

/** Makes a listing plan the current one: the steps to its course work on it. */
export function takePlan(dispatch: Dispatch, plan: PlanTransaction, lessons: Numeric) {
  dispatch(mergeNewData(plan))
  dispatch(numberLesson(Number(lessons)))
}
