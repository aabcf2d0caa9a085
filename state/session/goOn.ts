import type { RoleCode } from '@/app/constants/codes'
import { isToRead, SIGN_IN_FORMS, signInForms, TAB_BARS, type ScreenName } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { roleOf, type Role } from '../roles'
import type { LastScreen } from './lastScreen'

/** Back to the role's tab bar alone, then on to a route. On an errand that takes the place of the errand's pages. */
export function resetTask(route: ScreenName, type: RoleCode, params?: unknown, beside?: object) {
  NavigationService.beginAnew(roleOf(type).tabBar, route, { ...beside, params })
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

/** A member who goes back never meets a form for signing in or registering. One of the other side may be somebody's work. */
export function forgetForms({ tabBar }: Role) {
  NavigationService.forget(...SIGN_IN_FORMS[tabBar])
  NavigationService.forgetBeside(signInForms)
}

/** Whoever has opened a link, a notification or the other side's sign-in meanwhile stays there when the sign-in ends. */
export function isSigningIn({ tabBar }: Role) {
  const top = NavigationService.getCurrentRoute()
  return !top || SIGN_IN_FORMS[tabBar].includes(top.routeName)
}

/** To a tab of a side, or to what is being written on that side. */
export function goHome({ tabBar }: Role, tab: ScreenName, params?: object) {
  NavigationService.replace(tabBar)
  if (NavigationService.getCurrentRoute()?.routeName === tabBar) NavigationService.open(tab, params)
}

/**
 * To the page that somebody wanted before signing in. Without the side's tab bar it stands on a new one, unless something is
 * being written on the other side. On an errand a saved tab is a whole side: its member has a home there.
 */
export function gotoLastScreen({ screen, params, beside }: LastScreen, role: Role) {
  const { type, tabBar } = role
  const isTab = TAB_BARS[tabBar].some(tab => tab === screen)
  if (isTab && NavigationService.isOnErrand()) return goHome(role, screen, { ...beside, params })
  const open = NavigationService.getRoutes()?.map(({ routeName }) => routeName) ?? []
  const isFree = open.every(name => isToRead(name) || signInForms.includes(name))
  if (startsAnew.has(screen) || (!open.includes(tabBar) && isFree)) resetTask(screen, type, params, beside)
  else NavigationService.open(screen, { ...beside, params })
}
