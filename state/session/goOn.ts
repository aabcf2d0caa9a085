import type { RoleCode } from '@/app/constants/codes'
import type { ScreenName } from '@/app/navigation/routeNames'
import { NavigationService } from '@/app/navigation/service'
import { roleOf, type Role } from '../roles'

/** Back to the role's tab bar alone, then on to a route. */
export function resetTask(route: ScreenName, type: RoleCode, params?: unknown) {
  NavigationService.reset(roleOf(type).tabBar)
  NavigationService.open(route, { params })
}

/** Where a saved screen stands on a tab bar of its own. */
const startsAnew = new Set<ScreenName>([
  'InboxStudent',
  'CourseFavoriteStudent',
  'CourseStudent',
  'SubmitForm',
  'CourseDetailStudent',
  'ProfileStudent',
  'InboxTeacher',
  'CourseTeacher',
  'ProfileTeacher',
])

export function gotoLastScreen(route: ScreenName, params: unknown, { type, tabBar }: Role) {
  const hasTabBar = NavigationService.getRoutes()?.some(({ routeName }) => routeName === tabBar)
  if (startsAnew.has(route) || !hasTabBar) resetTask(route, type, params)
  else NavigationService.open(route, { params })
}
