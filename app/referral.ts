import { ask } from '@/state/request'
import { roles, type Role } from '@/state/roles'
import { loginType } from '@/state/session/auth'
import { logOutStudent, logOutTeacher } from '@/state/session/signOut'
import { facebook } from './platform/facebook'
import { NavigationService } from './stack/service'
import { store } from './store'

const sides = {
  student: { logOut: logOutStudent, is_redirect_page: 'student_register' },
  teacher: { logOut: logOutTeacher, is_redirect_page: 'teacher_register' },
} as const

/** A registration that was begun is returned to, and takes the code. */
function openRegistration({ register }: Role, id: string) {
  const open = NavigationService.getRoutes()?.findLast(({ routeName }) => routeName === register)
  const { params: begun }: { params?: object } = open?.params ?? {}
  const show = open ? NavigationService.open : NavigationService.openAbove
  show(register, { params: { type_sign_up: loginType.SIGN_UP_NORMAL, ...begun, id } })
}

/** A referral link signs the role's member out, and opens the registration above none of that member's pages. */
export async function followReferral(name: Role['name'], referral_code: string) {
  const role = roles[name]
  const { logOut, is_redirect_page } = sides[name]
  const leave = logOut({ referral_code, is_redirect: true, is_redirect_page }, role.type)
  if (!store.getState().auth[name]) {
    store.dispatch(leave)
    return openRegistration(role, referral_code)
  }
  await facebook.logOut().catch(console.log)
  await ask(store.dispatch, leave)
  const isInFront = NavigationService.getSide() === role.tabBar
  NavigationService.leaveSide(role.tabBar)
  if (isInFront) NavigationService.reset(role.tabBar)
  openRegistration(role, referral_code)
}
