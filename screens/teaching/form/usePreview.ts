import { useRoute } from '@react-navigation/native'
import type { PreviewFigures } from '@/api/records'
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

  const open = (figures?: PreviewFigures) => {
    if (!navigation.isFocused()) return
    const typed = finished()
    navigation.navigate(SCREENS.PreviewCourseTeacher, {
      params: coursePreview(typed, listing, lists, teacher, figures),
      resume_id: typed.member_resume_id,
      form: key,
    })
  }
  const askFigures = useQuestion(getInfoCoursePreview, () => {})
  const [wait, previewing] = useWaiting()

  async function preview() {
    const form = finished()
    const venues = venuesOf(form, listing, lists).map(
      ({ region_name: region, district_name: district, address }, at) => [
        `location_${at}`,
        { region, address, district },
      ],
    )
    const { id: teacher_id = '' } = teacher || {}
    const locations = JSON.stringify(Object.fromEntries(venues))
    open(await askFigures({ teacher_id, price: form.price, locations }))
  }
  return { previewing, preview: () => void wait(preview()) }
}
