import { useEffect, useEffectEvent, useRef } from 'react'
import { AppState } from 'react-native'
import { useStore } from 'react-redux'
import type { Form } from '@/state/form'
import type { RootState } from '@/state/slices'
import { saveCreateCourseFillDetail, type CourseDraft } from '@/state/slices/local'
import type { CourseForm } from './courseForm'
import type { Listing } from './listing'

/**
 * Keeps what has been typed for a plan, to go on with another day: whenever the form goes, and when the phone may close the
 * app. Changes to a listed class aren't kept. Answers what drops the draft of a course that is published.
 */
export function useDraft(form: Form<CourseForm>, { plan, params }: Listing) {
  const { dispatch, getState } = useStore<RootState>()
  const isOver = useRef(!!params.courseUpdate)
  const id = plan && String(plan.teacher_purchase_plan_transaction_id)
  const kept = () => getState().saveValue.dataCreateCourseFillDetail
  /** Each plan has one unfinished form at most. */
  const save = (...drafts: CourseDraft[]) => {
    const others = kept().filter(draft => !(id in draft))
    dispatch(saveCreateCourseFillDetail([...others, ...drafts.map(draft => ({ [id]: draft }))]))
  }
  const keep = useEffectEvent((from?: 'start') => {
    // A sign-out takes the draft away before the form goes.
    const isKept = from === 'start' || kept().some(draft => id in draft)
    if (id && !isOver.current && isKept) save(form.current())
  })

  useEffect(() => {
    // From now on the plan is taken: a class that is changed above this form gets another one.
    keep('start')
    const hidden = AppState.addEventListener('change', state => state !== 'active' && keep())
    return () => {
      hidden.remove()
      keep()
    }
  }, [])
  return () => {
    isOver.current = true
    save()
  }
}
