import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'
import { useStore } from 'react-redux'
import type { Form } from '@/state/form'
import type { RootState } from '@/state/slices'
import type { CourseForm } from './courseForm'
import type { Listing } from './listing'
import { useDrafts } from './useDrafts'

/**
 * Keeps what has been typed for a plan, to go on with another day: when the tutor leaves the form, when the phone may
 * close the app, and when a session that has ended takes the form away. Changes to a listed class aren't kept.
 */
export function useKeptDraft(form: Form<CourseForm>, { plan, params }: Listing) {
  const drafts = useDrafts(plan)
  const { getState } = useStore<RootState>()
  const keep = () => !params.courseUpdate && drafts.keep(form.current())
  const keepAside = useEffectEvent(keep)

  useEffect(() => {
    const hidden = AppState.addEventListener('change', state => state !== 'active' && keepAside())
    return () => {
      hidden.remove()
      if (!getState().auth.teacher) keepAside()
    }
  }, [getState])
  return keep
}
