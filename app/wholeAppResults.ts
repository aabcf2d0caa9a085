import type { UnknownAction } from 'redux'
import type { Referral } from '@/api/records/members'
import { actionTypes } from '@/state/actionTypes'
import { roles } from '@/state/roles'
import { loginType } from '@/state/session/auth'
import { resetTask } from '@/state/session/goOn'
import type { RootState } from '@/state/slices'
import { paymentReported } from './paymentReturns'
import { device } from './platform/device'
import { push } from './platform/push'
import { askBadges, askHomePage, reloadAfterLanguageSwitch } from './startData'

const { student, teacher } = roles

/** Only iOS has a number on the app's icon; elsewhere the tab bars show the counts. */
function setBadge({ auth, getBadgeNumber }: RootState) {
  const role = auth.currentSession && (auth.currentSession === student.side ? student : teacher)
  if (role && device.isIos)
    void push.setBadge(getBadgeNumber[role.unreadChat] + getBadgeNumber[role.unreadNotification])
}

type Change = { action: UnknownAction; before: RootState; now: RootState }
const badgeCounts = [student, teacher].flatMap(role => [role.unreadChat, role.unreadNotification])
const { REMOVE_CLASS_LESSON, GET_BADGE_NUMBER_STUDENT, GET_BADGE_NUMBER_TEACHER, UPDATE_PAYMENT_STATUS } = actionTypes

/** Results that concern the whole app. Of each change only the first that fits is served. */
const reactions: [when: (change: Change) => boolean, act: (now: RootState) => void][] = [
  [({ action: { type } }) => type === REMOVE_CLASS_LESSON.SUCCESS || type === REMOVE_CLASS_LESSON.FAILURE, () => {}],
  [
    ({ action: { type } }) => type === GET_BADGE_NUMBER_STUDENT.SUCCESS || type === GET_BADGE_NUMBER_TEACHER.SUCCESS,
    setBadge,
  ],
  [({ before, now }) => before.i18n.lang !== now.i18n.lang, reloadAfterLanguageSwitch],
  [
    ({ before, now }) => badgeCounts.some(count => before.getBadgeNumber[count] !== now.getBadgeNumber[count]),
    setBadge,
  ],
  [
    ({ before, now }) => before.auth.idStudent !== now.auth.idStudent,
    () => {
      askHomePage()
      askBadges()
    },
  ],
  [
    ({ before, now }) =>
      before.auth.idTeacher !== now.auth.idTeacher || before.auth.currentSession !== now.auth.currentSession,
    askBadges,
  ],
  [({ action }) => action.type === UPDATE_PAYMENT_STATUS.FAILURE, paymentReported(false)],
  [({ action }) => action.type === UPDATE_PAYMENT_STATUS.SUCCESS, paymentReported(true)],
]

const referrals = [
  { signedOut: actionTypes.AUTH_LOGOUT_STUDENT.SUCCESS, page: 'student_register', role: student },
  { signedOut: actionTypes.AUTH_LOGOUT_TEACHER.SUCCESS, page: 'teacher_register', role: teacher },
]

/** After a referral link's sign-out the role's registration opens with the code filled in, over none of the old pages. */
function continueReferral({ action }: Change) {
  const referral = referrals.find(({ signedOut }) => signedOut === action.type)
  const { is_redirect, is_redirect_page, referral_code }: Partial<Referral> = action.request ?? {}
  if (!referral || !is_redirect || !referral_code || is_redirect_page !== referral.page) return
  const { register, type } = referral.role
  resetTask(register, type, { id: referral_code, type_sign_up: loginType.SIGN_UP_NORMAL })
}

export function reactToResults(change: Change) {
  reactions.find(([when]) => when(change))?.[1](change.now)
  continueReferral(change)
}
