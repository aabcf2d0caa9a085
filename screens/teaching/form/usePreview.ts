import { useRoute } from '@react-navigation/native'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import { useQuestion } from '@/state/useQuestion'
import { useSlice } from '@/state/useSlice'
import { getInfoCoursePreview } from '@/tasks'
import type { CourseForm } from './courseForm'
import { coursePreview, venuesOf } from './coursePreview'
import type { Listing } from './listing'
import type { CourseLists } from './useCourseLists'

type Parts = { listing: Listing; lists: CourseLists; finished: () => CourseForm }

/** Opens the page of a course before it is published. Without the server's figures it opens all the same. */
export function usePreview({ finished, listing, lists }: Parts) {
  const navigation = useNavigation()
  const { key } = useRoute()
  const { teacher } = useSlice('auth')
  const askFigures = useQuestion(getInfoCoursePreview, () => {})
  const [wait, previewing] = useWaiting()

  async function preview() {
    const asked = finished()
    const venues = venuesOf(asked, listing, lists).map(
      ({ region_name: region, district_name: district, address }, at) => [
        `location_${at}`,
        { region, address, district },
      ],
    )
    const { id: teacher_id = '' } = teacher || {}
    const locations = JSON.stringify(Object.fromEntries(venues))
    const figures = await askFigures({ teacher_id, price: asked.price, locations })
    if (!navigation.isFocused()) return
    // A picture may have been cut meanwhile.
    const form = finished()
    navigation.navigate(SCREENS.PreviewCourseTeacher, {
      params: coursePreview(form, listing, lists, teacher, figures),
      resume_id: form.member_resume_id,
      form: key,
    })
  }
  return { previewing, preview: () => void wait(preview()) }
}
