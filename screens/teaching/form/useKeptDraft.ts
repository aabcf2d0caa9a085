import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'
import type { Form } from '@/state/form'
import { useSlice } from '@/state/useSlice'
import type { CourseForm } from './courseForm'
import type { Listing } from './listing'
import { useDrafts } from './useDrafts'

/**
 * Keeps what has been typed for a plan, to go on with another day: when the tutor leaves the form, and when the phone
 * may close the app or the session has been lost. Changes to a listed class aren't kept.
 */
export function useKeptDraft(form: Form<CourseForm>, { plan, params }: Listing) {
  const drafts = useDrafts(plan)
  const isMember = !!useSlice('auth').teacher
  const keep = () => !params.courseUpdate && drafts.keep(form.current())
  const keepAside = useEffectEvent(keep)

  useEffect(() => {
    const hidden = AppState.addEventListener('change', state => state !== 'active' && keepAside())
    return () => hidden.remove()
  }, [])
  useEffect(() => {
    if (!isMember) keepAside()
  }, [isMember])
  return keep
}
