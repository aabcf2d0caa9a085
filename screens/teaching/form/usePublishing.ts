import { useStrings } from '@/app/i18n'
import { NavigationService } from '@/app/navigation/service'
import { showDialog } from '@/app/platform/dialog'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { createCourse, updateCourseDetails } from '@/tasks'
import type { CourseToPublish } from './courseRequest'
import { useDrafts } from './useDrafts'
import type { Listing } from './listing'

/** Publishes a course, or the changes to one, once the tutor has said yes. The form and its preview both end here. */
export function usePublishing({ plan, params, isResumed }: Listing) {
  const t = useStrings()
  const drafts = useDrafts(plan)
  const creating = useSlice('createCourse').loading
  const updating = useSlice('updateCourseDetails').loading
  const { courseUpdate } = params

  const ended = {
    success() {
      drafts.drop()
      NavigationService.navigate('CreateCourseTeacherSuccess', { params: isResumed, courseUpdate })
      // Going back would publish it a second time.
      NavigationService.forget('CreateCourseFillDetail', 'PreviewCourseTeacher')
    },
    failure: showAlert,
  }
  const [create] = useRequest(createCourse, ended)
  const [update] = useRequest(updateCourseDetails, ended)

  return {
    publishing: creating || updating,
    publish(course: () => CourseToPublish, question: string) {
      const send = () => (courseUpdate ? update : create)(course())
      showDialog(t.reminder, question, [{ text: t.cancel }, { text: t.publish_course, onPress: send }])
    },
  }
}
