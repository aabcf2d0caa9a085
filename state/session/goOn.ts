import type { RoleCode } from '@/app/constants/codes'
import type { ScreenName } from '@/app/navigation/routeNames'
import { NavigationService } from '@/app/navigation/service'
import { roleOf, type Role } from '../roles'
import type { LastScreen } from './lastScreen'

/** Back to the role's tab bar alone, then on to a route. */
export function resetTask(route: ScreenName, type: RoleCode, params?: unknown, beside?: object) {
  NavigationService.reset(roleOf(type).tabBar)
  NavigationService.open(route, { ...beside, params })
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

export function gotoLastScreen({ screen, params, beside }: LastScreen, { type, tabBar }: Role) {
  const hasTabBar = NavigationService.getRoutes()?.some(({ routeName }) => routeName === tabBar)
  if (startsAnew.has(screen) || !hasTabBar) resetTask(screen, type, params, beside)
  else NavigationService.open(screen, { ...beside, params })
}
