import type { UnknownAction } from 'redux'
import { actionTypes } from '@/state/actionTypes'
import { lookAgain } from '@/state/request'
import { roleOfSide, roles } from '@/state/roles'
import { forgetReplies } from '@/state/slice'
import type { RootState } from '@/state/slices'
import { STORE_PAGES } from './constants/config'
import { strings } from './i18n'
import { device } from './platform/device'
import { showDialog } from './platform/dialog'
import { google } from './platform/google'
import { links } from './platform/links'
import { push } from './platform/push'
import { needUpdate } from './rules/version'
import { askBadges, askHomePage, loadStartData, reloadAfterLanguageSwitch } from './startData'

const { student, teacher } = roles

/** Only iOS has a number on the app's icon; elsewhere the tab bars show the counts. */
function setBadge({ auth, getBadgeNumber }: RootState) {
  const role = roleOfSide(auth.currentSession)
  if (role && device.isIos)
    void push.setBadge(getBadgeNumber[role.unreadChat] + getBadgeNumber[role.unreadNotification])
}

const openStorePage = () =>
  links
    .open(device.isIos ? STORE_PAGES.ios : STORE_PAGES.android)
    .catch(failure => console.log('An error occurred', failure))

/** A slow line may tell of a new version long after the start. */
function askToUpdate({ getVersion: { result } }: RootState) {
  if (!result || !needUpdate(result.number)) return
  const text = 'You will have to update your app to the lastest version to continue using.'
  showDialog('Please Update', text, [{ text: strings.ok, onPress: openStorePage }])
}

/** The id of the member whose side is shown. */
function memberInFront({ auth }: RootState) {
  const role = roleOfSide(auth.currentSession)
  return role && auth[role.memberId]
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
  [({ before, now }) => before.getVersion.result !== now.getVersion.result, askToUpdate],
  [({ before, now }) => before.i18n.lang !== now.i18n.lang, reloadAfterLanguageSwitch],
  [({ action }) => action.type === forgetReplies().type, loadStartData],
  [({ before, now }) => before.auth.idStudent !== now.auth.idStudent, askHomePage],
  [
    ({ before, now }) => !!memberInFront(before) && memberInFront(before) !== memberInFront(now),
    () => void leaveGoogle().catch(console.log),
  ],
  [
    ({ action, before, now }) =>
      action.type === lookAgain().type ||
      (['idStudent', 'idTeacher', 'currentSession'] as const).some(field => before.auth[field] !== now.auth[field]),
    askBadges,
  ],
]

export function reactToResults(change: Change) {
  for (const [when, act] of reactions) if (when(change)) act(change.now)
}
