import { useEffect } from 'react'
import { AppState } from 'react-native'
import { useSelector } from 'react-redux'
import { listen } from '@/state/outcomes'
import { roles } from '@/state/roles'
import { setCurrentScreen } from '@/state/session/signIn'
import type { RootState } from '@/state/slices'
import { interruptChats } from '@/state/slices/outbox'
import { getVersion } from '@/tasks'
import { KVLoading } from '@/ui/KVLoading'
import { openLink } from './appLinks'
import { Navigation } from './navigation/routes'
import { openPush } from './openedPush'
import { onBackButton } from './platform/backButton'
import { device } from './platform/device'
import { links } from './platform/links'
import { push } from './platform/push'
import { receivePush } from './pushMessages'
import { signInForms } from './stack/routeNames'
import { NavigationService } from './stack/service'
import { askBadges } from './startData'
import { store } from './store'
import { reactToResults } from './wholeAppResults'

/** Hands each change of the store to what concerns the whole app. */
function watchResults() {
  let before = store.getState()
  return listen(action => {
    const change = { action, before, now: store.getState() }
    before = change.now
    reactToResults(change)
  })
}

/** Whether there is a newer app. It is known for the whole run once an answer has come. */
function askVersion() {
  if (!store.getState().getVersion.result) store.dispatch(getVersion({ type_id: device.isIos ? '7' : '6' }))
}

function start() {
  const state = store.getState()
  if (device.isIos && !state.auth.student && !state.auth.teacher) void push.setBadge(0)
  store.dispatch(interruptChats())
  askVersion()
  links.opening().then(openLink).catch(console.log)
  push
    .launching()
    .then(message => openPush(message, false))
    .catch(console.log)
  // What came meanwhile was never told to the app.
  const back = AppState.addEventListener('change', appState => {
    if (appState !== 'active') return
    askBadges()
    askVersion()
  })
  const stops = [
    () => back.remove(),
    watchResults(),
    links.onLink(link => void openLink(link).catch(console.log)),
    push.onOpened(message => openPush(message, true)),
    push.onForeground(receivePush),
    onBackButton(closePage),
  ]
  return () => stops.forEach(stop => stop())
}

/** For pages without an answer of their own; the navigator of a browser doesn't know the phone's back button. */
function closePage() {
  if (NavigationService.getRoutes()?.length === 1) return false
  NavigationService.back()
  return true
}

/** The side of the page in front is the current one. A sign-in says by itself whether it takes the side. */
function followSide() {
  const top = NavigationService.getCurrentRoute()
  if (top && signInForms.includes(top.routeName)) return
  const side = NavigationService.getSide()
  const role = Object.values(roles).find(({ tabBar }) => tabBar === side)
  if (role && store.getState().auth.currentSession !== role.side) store.dispatch(setCurrentScreen(role.side))
}

/** Nobody begins anything while a payment's return is reported, or a member signed out: another page comes next. */
const isUnderWay = ({ updatePaymentStatus, auth }: RootState) =>
  updatePaymentStatus.loading ||
  (!!auth.student && auth.logoutStudentLoading) ||
  (!!auth.teacher && auth.logoutTeacherLoading)

/** A browser's title stays the app's name. */
const noTitle = { enabled: false }

/** Lives for the whole run: draws the navigator and listens to all that doesn't come from a touch. */
export function RootContainer() {
  const isCovered = useSelector(isUnderWay)
  useEffect(start, [])
  return (
    <>
      <Navigation
        documentTitle={noTitle}
        ref={container => NavigationService.setContainer(container)}
        onStateChange={followSide}
      />
      <KVLoading loading={isCovered} />
    </>
  )
}
