import type { RoleCode } from '@/app/constants/codes'
import { isToRead, type ScreenName } from '@/app/navigation/routeNames'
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

/** Nobody who has signed in needs these any more. */
export const signInForms: ScreenName[] = [
  'LoginStudent',
  'LoginTeacher',
  'ForgetPasswordStudent',
  'ForgetPasswordTeacher',
  'ForgetPasswordSuccess',
  'RegisterStudent',
  'RegisterStudentStepTwo',
  'RegisterTeacher',
  'RegisterTeacherStepTwo',
  'RegisterTeacherStepThree',
]

/** Whoever has opened a link or a notification meanwhile stays there when the sign-in ends. */
export function isSigningIn() {
  const top = NavigationService.getCurrentRoute()
  return !top || signInForms.includes(top.routeName)
}

/** Whoever leaves a sign-in is back in what was being written beneath it. False when nothing was. */
export function returnToWork() {
  const routes = NavigationService.getRoutes() ?? []
  const beneath = routes.findLastIndex(({ routeName }) => !signInForms.includes(routeName))
  if (beneath === -1 || isToRead(routes[beneath].routeName)) return false
  NavigationService.back(routes[beneath + 1]?.key)
  return true
}

/** Without the side's tab bar it stands on a new one, unless something is being written on the other side. */
export function gotoLastScreen({ screen, params, beside }: LastScreen, { type, tabBar }: Role) {
  const open = NavigationService.getRoutes()?.map(({ routeName }) => routeName) ?? []
  const isFree = open.every(name => isToRead(name) || signInForms.includes(name))
  if (startsAnew.has(screen) || (!open.includes(tabBar) && isFree)) resetTask(screen, type, params, beside)
  else NavigationService.open(screen, { ...beside, params })
}
