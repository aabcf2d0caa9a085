import { useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import type { PreviewFigures } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { getInfoCoursePreview } from '@/tasks'
import type { CourseForm } from './courseForm'
import { coursePreview, venuesOf } from './coursePreview'
import type { Listing } from './listing'
import type { CourseFormOpening } from './params'
import type { CourseLists } from './useCourseLists'

type Parts = {
  listing: Listing
  lists: CourseLists
  finished: () => CourseForm
  /** The form publishes for its preview, too: it has the newest of what is shown, and hears how that ends. */
  publish: (question: string) => void
}

/** Opens the page of a course before it is published. Without the server's figures it opens all the same. */
export function usePreview({ finished, listing, lists, publish }: Parts) {
  const t = useStrings()
  const navigation = useNavigation()
  const { key, params } = useRoute<RouteProp<{ form: CourseFormOpening }>>()
  const { teacher } = useSlice('auth')

  const previewedAt = params?.previewedAt
  const heard = useRef(previewedAt)
  const publishPreviewed = useEffectEvent(() => publish(t.confirm_create_course))
  useEffect(() => {
    if (previewedAt !== heard.current) publishPreviewed()
    heard.current = previewedAt
  }, [previewedAt])

  const open = (figures?: PreviewFigures) => {
    if (!navigation.isFocused()) return
    const typed = finished()
    navigation.navigate(SCREENS.PreviewCourseTeacher, {
      params: coursePreview(typed, listing, lists, teacher, figures),
      resume_id: typed.member_resume_id,
      form: key,
    })
  }
  const [ask, previewing] = useRequest(getInfoCoursePreview, { success: open, failure: () => open() })

  return {
    previewing,
    preview() {
      const form = finished()
      const venues = venuesOf(form, listing, lists).map(
        ({ region_name: region, district_name: district, address }, at) => [
          `location_${at}`,
          { region, address, district },
        ],
      )
      const { id: teacher_id = '' } = teacher || {}
      ask({ teacher_id, price: form.price, locations: JSON.stringify(Object.fromEntries(venues)) })
    },
  }
}
