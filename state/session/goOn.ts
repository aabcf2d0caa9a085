import { TYPE_STUDENT, TYPE_TEACHER, type RoleCode } from '@/app/constants/codes'
import type { ScreenName } from '@/app/navigation/routeNames'
import { NavigationService } from '@/app/navigation/service'
import { roleOf } from '../roles'

/** Back to the role's tab bar alone, then on to a route. */
export function resetTask(route: ScreenName, type: RoleCode, params?: unknown) {
  NavigationService.reset(roleOf(type).tabBar)
  NavigationService.open(route, { params })
}

/** Where a saved screen stands on a tab bar of its own. */
const startsAnew: Partial<Record<ScreenName, RoleCode>> = {
  InboxStudent: TYPE_STUDENT,
  CourseFavoriteStudent: TYPE_STUDENT,
  CourseStudent: TYPE_STUDENT,
  SubmitForm: TYPE_STUDENT,
  CourseDetailStudent: TYPE_STUDENT,
  ProfileStudent: TYPE_STUDENT,
  InboxTeacher: TYPE_TEACHER,
  CourseTeacher: TYPE_TEACHER,
  ProfileTeacher: TYPE_TEACHER,
}

export function gotoLastScreen(route: ScreenName, params?: unknown) {
  const type = startsAnew[route]
  if (type) resetTask(route, type, params)
  else NavigationService.open(route, { params })
}
