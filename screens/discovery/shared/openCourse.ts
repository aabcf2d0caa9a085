import { links } from '@/app/platform/links'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'

export const openCourse = (id: string) => NavigationService.navigate(SCREENS.CourseDetailStudent, { params: id })

/** Banners and advertisements lead to a web page or else to a course. */
export function openPromotion({ link, course_id }: { link?: string; course_id?: string }) {
  if (!link) return void (course_id && openCourse(course_id))
  if (/^https?:\/\//i.test(link)) links.open(link).catch(console.log)
}
