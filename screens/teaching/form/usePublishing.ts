import { useRef } from 'react'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { NavigationService } from '@/app/navigation/service'
import { useNavigation } from '@/app/navigation/useNavigation'
import { showDialog } from '@/app/platform/dialog'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import { showAlert } from '@/state/alerts'
import { useQuestion } from '@/state/useQuestion'
import { useRequest } from '@/state/useRequest'
import { createCourse, getStatusPurchasePlanDetail, updateCourseDetails } from '@/tasks'
import type { CourseToPublish } from './courseRequest'
import type { Listing } from './listing'

const { CreateCourseTeacherSuccess, PreviewCourseTeacher } = SCREENS

const isPreviewed = () => NavigationService.getCurrentRoute()?.routeName === PreviewCourseTeacher

type Options = {
  /** What is sent, as it is by then; nothing when it can't be, which the tutor has been told. */
  course: () => Promise<CourseToPublish | undefined>
  onPublished: () => void
}

/** Publishes a course, or the changes to one, once the tutor has said yes. */
export function usePublishing(
  { plan, params: { courseUpdate }, isResumed }: Listing,
  { course, onPublished }: Options,
) {
  const t = useStrings()
  const navigation = useNavigation()
  const askPlans = useQuestion(getStatusPurchasePlanDetail, () => showAlert(t.publish_unanswered))
  const mayBePublished = useRef(false)
  const [prepare, isPreparing] = useWaiting()

  const ended = {
    success() {
      onPublished()
      if (isPreviewed()) NavigationService.back()
      else navigation.forget(PreviewCourseTeacher)
      navigation.replace(CreateCourseTeacherSuccess, { params: isResumed, courseUpdate })
    },
    failure: showAlert,
    unanswered() {
      mayBePublished.current = true
      showAlert(t.publish_unanswered)
    },
  }
  const [create, isCreating] = useRequest(createCourse, ended)
  const [update, isUpdating] = useRequest(updateCourseDetails, ended)

  const send = async () => {
    if (plan && mayBePublished.current) {
      const unused = await askPlans()
      if (!unused) return
      // A published course has used up its plan.
      const id = String(plan.teacher_purchase_plan_transaction_id)
      if (!unused.some(slot => String(slot.teacher_purchase_plan_transaction_id) === id)) return ended.success()
    }
    const finished = await course()
    if (finished) (courseUpdate ? update : create)(finished)
  }
  const begin = () => {
    // The question may still stand over a page that was opened since.
    if (!navigation.isFocused() && !isPreviewed()) return
    void prepare(send())
  }
  return {
    publishing: isPreparing || isCreating || isUpdating,
    publish: (question: string) =>
      showDialog(t.reminder, question, [{ text: t.cancel }, { text: t.publish_course, onPress: begin }]),
  }
}
