import type { UnknownAction } from 'redux'
import type { Referral } from '@/api/records/members'
import { actionTypes } from '@/state/actionTypes'
import { roles } from '@/state/roles'
import { loginType } from '@/state/session/auth'
import { resetTask } from '@/state/session/goOn'
import { forgetReplies } from '@/state/slice'
import type { RootState } from '@/state/slices'
import { NavigationService } from './navigation/service'
import { device } from './platform/device'
import { google } from './platform/google'
import { push } from './platform/push'
import { askBadges, askHomePage, loadStartData, reloadAfterLanguageSwitch } from './startData'

const { student, teacher } = roles

/** Only iOS has a number on the app's icon; elsewhere the tab bars show the counts. */
function setBadge({ auth, getBadgeNumber }: RootState) {
  const role = auth.currentSession && (auth.currentSession === student.side ? student : teacher)
  if (role && device.isIos)
    void push.setBadge(getBadgeNumber[role.unreadChat] + getBadgeNumber[role.unreadNotification])
}

/** The next member's lessons are no business of the last one's calendar. */
const leaveGoogle = async () => (await google.isSignedIn()) && google.signOut()

type Change = { action: UnknownAction; before: RootState; now: RootState }
const badgeCounts = [student, teacher].flatMap(role => [role.unreadChat, role.unreadNotification])
const { GET_BADGE_NUMBER_STUDENT, GET_BADGE_NUMBER_TEACHER } = actionTypes

/** Results that concern the whole app. One change may bring several: a sign-out empties the unread counts, too. */
const reactions: [when: (change: Change) => boolean, act: (now: RootState) => void][] = [
  [
    ({ action: { type }, before, now }) =>
      type === GET_BADGE_NUMBER_STUDENT.SUCCESS ||
      type === GET_BADGE_NUMBER_TEACHER.SUCCESS ||
      badgeCounts.some(count => before.getBadgeNumber[count] !== now.getBadgeNumber[count]),
    setBadge,
  ],
  [({ before, now }) => before.i18n.lang !== now.i18n.lang, reloadAfterLanguageSwitch],
  [({ action }) => action.type === forgetReplies().type, loadStartData],
  [({ before, now }) => before.auth.idStudent !== now.auth.idStudent, askHomePage],
  [
    ({ before: { auth: before }, now: { auth: now } }) =>
      (['idStudent', 'idTeacher'] as const).some(id => before[id] && before[id] !== now[id]),
    () => void leaveGoogle().catch(console.log),
  ],
  [
    ({ before, now }) =>
      (['idStudent', 'idTeacher', 'currentSession'] as const).some(field => before.auth[field] !== now.auth[field]),
    askBadges,
  ],
]

const referrals = [
  { signedOut: actionTypes.AUTH_LOGOUT_STUDENT.SUCCESS, page: 'student_register', role: student },
  { signedOut: actionTypes.AUTH_LOGOUT_TEACHER.SUCCESS, page: 'teacher_register', role: teacher },
]

/**
 * After a referral link's sign-out the role's registration opens with the code filled in: over none of the member's pages,
 * or, where nobody had to go, over what is open. A registration that was begun is returned to.
 */
function continueReferral({ action, before }: Change) {
  const referral = referrals.find(({ signedOut }) => signedOut === action.type)
  const { is_redirect, is_redirect_page, referral_code }: Partial<Referral> = action.request ?? {}
  if (!referral || !is_redirect || !referral_code || is_redirect_page !== referral.page) return
  const { register, type, name, side } = referral.role
  const invitation = { id: referral_code, type_sign_up: loginType.SIGN_UP_NORMAL }
  if (before.auth[name] && before.auth.currentSession === side) return resetTask(register, type, invitation)
  const open = NavigationService.getRoutes()?.findLast(({ routeName }) => routeName === register)
  const { params: begun }: { params?: object } = open?.params ?? {}
  NavigationService.open(register, { params: { ...invitation, ...begun, id: referral_code } })
}

export function reactToResults(change: Change) {
  for (const [when, act] of reactions) if (when(change)) act(change.now)
  continueReferral(change)
}
