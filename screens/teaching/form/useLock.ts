import { useState } from 'react'
import { useStrings } from '@/app/i18n'
import { showAlert } from '@/state/alerts'
import type { Form } from '@/state/form'
import { useQuestion } from '@/state/useQuestion'
import { getTeacherClassDetail } from '@/tasks'
import type { CourseForm } from './courseForm'
import { asPlain, listedForm, withPromises } from './listedForm'
import { isLocked, takenPlaces, type Listing } from './listing'
import { closePreview } from './usePreviewed'

/**
 * A student may join a class while its tutor changes it. `lockIfJoined` finds out before anything is published: what the
 * student relies on is then as it was, and stays so. The press goes no further then, nor when nobody can say.
 */
export function useLock(opened: Listing) {
  const t = useStrings()
  const [listing, setListing] = useState(opened)
  const askClass = useQuestion(getTeacherClassDetail)

  async function lockIfJoined(form: Form<CourseForm>) {
    const { courseUpdate, course_id = '', course_class_id = '', course_type_id = '' } = listing.params
    if (!courseUpdate || isLocked(listing)) return false
    const detail = await askClass({ course_id, course_class_id, course_type_id })
    const taken = detail && takenPlaces(detail)
    if (!taken) return !detail
    const listed = listedForm(detail, true, 0)
    setListing({ ...listing, listed, taken })
    form.change(withPromises(form.current(), asPlain(listed)))
    // A preview shows what can't be published any more.
    showAlert(t.class_joined_meanwhile, closePreview)
    return true
  }
  return { listing, lockIfJoined }
}
