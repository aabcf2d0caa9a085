import { useCallback } from 'react'
import { useStrings } from '@/app/i18n'
import { editPicture, forScreens } from '@/app/platform/picture'
import { showAlert } from '@/state/alerts'
import { useForm } from '@/state/form'
import type { CourseForm, CoursePicture } from './courseForm'
import { courseRequest } from './courseRequest'
import { courseFields } from './fields'
import { finishedForm } from './finishedForm'
import { formRules, lessonFault } from './formRules'
import { isLocked, type Listing } from './listing'
import type { CourseLists } from './useCourseLists'
import { useDraft } from './useDraft'
import { useLock } from './useLock'
import { usePreview } from './usePreview'
import { usePreviewed } from './usePreviewed'
import { usePublishing } from './usePublishing'

const HEAVY = 500_000
/** A picture of an earlier day may be as large as the phone took it. One that can't be read goes out as it is. */
async function lighter(picture: CoursePicture) {
  const { size } = picture.image
  const image = size > HEAVY ? await editPicture(picture.image, forScreens).catch(() => picture.image) : picture.image
  return { ...picture, image }
}

/** What is typed for a course, and the ways to its preview and to the marketplace. */
export function useCourseForm(opened: Listing, start: CourseForm, lists: CourseLists) {
  const t = useStrings()
  const { listing, lockIfJoined } = useLock(opened)
  const { courseUpdate, repost } = listing.params

  /** Whether the lessons' times make sense; if not, the tutor is told. */
  const timesHold = (typed: CourseForm, mayBeOver: boolean) => {
    const fault = isLocked(listing) ? undefined : lessonFault(typed, mayBeOver || !!courseUpdate)
    if (fault) showAlert(t[fault])
    return !fault
  }
  const form = useForm(start, {
    rules: useCallback((typed: CourseForm) => formRules(typed, listing, t), [listing, t]),
    onSubmit(typed) {
      // The server judges days that are over, unless students have places in a class that is listed again.
      if (timesHold(typed, !(repost && listing.taken)))
        publish(courseUpdate ? t.confirm_update_course : t.confirm_create_course)
    },
    onInvalid(field) {
      if (!lists.areComplete) lists.askAgain()
      // A missing picture says so in its place. Of a class that is listed already the alert names what is missing.
      else if (field !== 'listImages')
        showAlert((repost && field in courseFields && fields.error(field)) || t.please_complete_form)
    },
  })
  const { fields } = form

  // Read when it is sent: the picture chosen last may still be on its way to its second shape.
  const course = async () => {
    const resumes = await lists.needResumes()
    if (!resumes || (await lockIfJoined(fields))) return
    const typed = fields.current()
    const finished = finishedForm(typed, listing, resumes)
    const listImages = await Promise.all(typed.listImages.map(lighter))
    return { typed, request: courseRequest({ ...finished, listImages }, listing) }
  }
  const onPublished = useDraft(fields, listing)
  const { publish, publishing } = usePublishing(listing, { typed: fields.current, course, onPublished })
  const finished = () => finishedForm(fields.current(), listing, lists.resumes)
  const { preview, previewing } = usePreview({ listing, lists, finished })
  usePreviewed(() => publish(t.confirm_create_course), publishing)

  return {
    listing,
    form: fields,
    publishing,
    previewing,
    publish: form.submit,
    preview: form.submitTo(typed => timesHold(typed, false) && preview()),
  }
}
