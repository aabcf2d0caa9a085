import type { RoleCode } from '@/app/constants/codes'
import { isToRead, SIGN_IN_FORMS, TAB_BARS, type ScreenName } from '@/app/navigation/routeNames'
import { NavigationService } from '@/app/navigation/service'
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

/** Nobody who has signed in needs these any more. */
export const signInForms = [...Object.values(SIGN_IN_FORMS).flat(), 'ForgetPasswordSuccess' as const]

/** A member who goes back never meets a form for signing in or registering. One of the other side may be somebody's work. */
export function forgetForms({ tabBar }: Role) {
  NavigationService.forget(...SIGN_IN_FORMS[tabBar])
  NavigationService.forgetBeside(undefined, ...signInForms)
}

/** Whoever has opened a link, a notification or the other side's sign-in meanwhile stays there when the sign-in ends. */
export function isSigningIn({ tabBar }: Role) {
  const top = NavigationService.getCurrentRoute()
  return !top || SIGN_IN_FORMS[tabBar].includes(top.routeName)
}

/** Whoever leaves a sign-in is back in what was being written beneath it. False when nothing was. */
export function returnToWork() {
  const routes = NavigationService.getRoutes() ?? []
  const beneath = routes.findLastIndex(({ routeName }) => !signInForms.includes(routeName))
  if (beneath === -1 || isToRead(routes[beneath].routeName)) return NavigationService.endErrand()
  NavigationService.back(routes[beneath + 1]?.key)
  return true
}

/**
 * Without the side's tab bar it stands on a new one, unless something is being written on the other side. On an errand a
 * saved tab is a whole side: its member has a home there.
 */
export function gotoLastScreen({ screen, params, beside }: LastScreen, { type, tabBar }: Role) {
  const isTab = TAB_BARS[tabBar].some(tab => tab === screen)
  if (isTab && NavigationService.isOnErrand()) return NavigationService.replace(tabBar)
  const open = NavigationService.getRoutes()?.map(({ routeName }) => routeName) ?? []
  const isFree = open.every(name => isToRead(name) || signInForms.includes(name))
  if (startsAnew.has(screen) || (!open.includes(tabBar) && isFree)) resetTask(screen, type, params, beside)
  else NavigationService.open(screen, { ...beside, params })
}
