import { useRef } from 'react'
import { useStrings } from '@/app/i18n'
import { showDialog } from '@/app/platform/dialog'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { useNavigation } from '@/app/stack/useNavigation'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import { isAmong } from '@/screens/shared/teaching/plans'
import { showAlert } from '@/state/alerts'
import { isSame } from '@/state/keepSame'
import { useRole } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'
import { useQuestion } from '@/state/useQuestion'
import { useRequest } from '@/state/useRequest'
import { createCourse, getStatusPurchasePlanDetail, updateCourseDetails } from '@/tasks'
import type { CourseForm } from './courseForm'
import type { CourseToPublish } from './courseRequest'
import type { Listing } from './listing'
import { isPreviewed } from './usePreviewed'

const { CreateCourseTeacherSuccess, PreviewCourseTeacher } = SCREENS

type Options = {
  typed: () => CourseForm
  /** What is sent, and what was typed for it; nothing when it can't be, which the tutor has been told. */
  course: () => Promise<{ typed: CourseForm; request: CourseToPublish } | undefined>
  onPublished: () => void
}

/** Publishes a course, or the changes to one, once the tutor has said yes. */
export function usePublishing(
  { plan, params: { courseUpdate }, isResumed }: Listing,
  { typed, course, onPublished }: Options,
) {
  const t = useStrings()
  const { type } = useRole()
  const navigation = useNavigation()
  const askPlans = useQuestion(getStatusPurchasePlanDetail, () => showAlert(t.publish_unanswered))
  const sent = useRef<CourseForm>(undefined)
  const mayBePublished = useRef<CourseForm>(undefined)
  const [prepare, isPreparing] = useWaiting()
  /** A question may still stand over a page that was opened since. */
  const ifInFront = (act: () => void) => () => {
    if (navigation.isFocused() || isPreviewed()) act()
  }

  const ended = {
    success() {
      onPublished()
      if (isPreviewed()) NavigationService.back()
      else navigation.forget(PreviewCourseTeacher)
      navigation.replace(CreateCourseTeacherSuccess, { params: isResumed, courseUpdate })
    },
    failure: showAlert,
    unanswered() {
      mayBePublished.current = sent.current
      showAlert(t.publish_unanswered)
    },
  }
  const [create, isCreating] = useRequest(createCourse, ended)
  const [update, isUpdating] = useRequest(updateCourseDetails, ended)

  /** What was corrected since isn't part of it. */
  const tellPublishedBefore = () => {
    onPublished()
    showDialog('', t.published_before_changes, [
      { text: t.ok },
      { text: t.my_course, onPress: ifInFront(() => resetTask('CourseTeacher', type)) },
    ])
  }

  const send = async () => {
    // Changes to a listed class can be sent twice. A new course can't, and has used up its plan.
    if (plan && !courseUpdate && mayBePublished.current) {
      const unused = await askPlans()
      if (!unused) return
      if (!isAmong(unused, plan))
        return isSame(mayBePublished.current, typed()) ? ended.success() : tellPublishedBefore()
    }
    const finished = await course()
    if (!finished) return
    sent.current = finished.typed
    const publish = courseUpdate ? update : create
    publish(finished.request)
  }
  return {
    publishing: isPreparing || isCreating || isUpdating,
    publish: (question: string) =>
      showDialog(t.reminder, question, [
        { text: t.cancel },
        { text: t.publish_course, onPress: ifInFront(() => void prepare(send())) },
      ]),
  }
}
