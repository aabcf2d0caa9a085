import type { PreviewFigures } from '@/api/records'
import { NavigationService } from '@/app/navigation/service'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { getInfoCoursePreview } from '@/tasks'
import type { CourseForm } from './courseForm'
import { coursePreview, venuesOf } from './coursePreview'
import { courseRequest } from './courseRequest'
import type { Listing } from './listing'
import type { CourseLists } from './useCourseLists'

/** Opens the page of a course before it is published. Without the server's figures it opens all the same. */
export function usePreview(listing: Listing, lists: CourseLists, finished: () => CourseForm) {
  const { teacher } = useSlice('auth')

  const open = (figures?: PreviewFigures) => {
    const form = finished()
    NavigationService.navigate('PreviewCourseTeacher', {
      params: coursePreview(form, listing, lists, teacher, figures),
      request: courseRequest(form, listing),
      listing,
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
