import { useEffect, useEffectEvent } from 'react'
import { ImageBackground } from 'react-native'
import { useDispatch, useStore } from 'react-redux'
import { BG_SPLASH_SCREEN_3 } from '@/app/constants/images'
import { TEACHER_SCREEN } from '@/state/actionTypes'
import { listen } from '@/state/outcomes'
import type { RootState } from '@/state/slices'
import { clickFirstRunApp, getTokenFirebase } from '@/state/slices/local'
import { getVersion } from '@/tasks'
import { STORE_PAGES } from './constants/config'
import { WINDOW_HEIGHT, WINDOW_WIDTH } from './constants/layout'
import { strings } from './i18n'
import { SCREENS } from './navigation/routeNames'
import { useNavigation } from './navigation/useNavigation'
import { device } from './platform/device'
import { showDialog } from './platform/dialog'
import { links } from './platform/links'
import { push } from './platform/push'
import { needUpdate } from './rules/version'
import { loadStartData } from './startData'

const STAY = 1500
/** Without a network some phones wait for their push token for ever. */
const PATIENCE = 5000

const openStorePage = () =>
  links
    .open(device.isIos ? STORE_PAGES.ios : STORE_PAGES.android)
    .catch(failure => console.log('An error occurred', failure))

/** The first picture: it stands while the app gets what its first screen needs. */
export function Splash() {
  const dispatch = useDispatch()
  const store = useStore<RootState>()
  const navigation = useNavigation()

  const next = () => {
    const { currentSession, teacher } = store.getState().auth
    if (currentSession !== TEACHER_SCREEN) return SCREENS.StudentNavigator
    return teacher ? SCREENS.TeacherNavigator : SCREENS.LoginTeacher
  }
  const goOn = () => {
    setTimeout(() => navigation.prepare(next()), STAY / 5)
    setTimeout(() => navigation.replace(next()), STAY)
    loadStartData()
  }

  const firstRun = async () => {
    let allowed = false
    let waits = true
    /** The push token, or the phone's own id where permission is refused or push messages don't work. */
    const storeToken = async () => {
      const token = allowed && (await push.token().catch(console.log))
      // One that nobody waits for any more may still come, or is asked for again at the next start.
      if (token || waits) dispatch(getTokenFirebase(token || (await device.uniqueId())))
    }
    try {
      allowed = await push.askPermission()
      dispatch(clickFirstRunApp())
    } catch (failure) {
      console.log(failure)
    }
    await Promise.race([storeToken().catch(console.log), new Promise(resolve => setTimeout(resolve, PATIENCE))])
    waits = false
    goOn()
  }

  /** The system gives out a new one at times, and the user may allow messages later, in its settings. */
  const renewToken = async () => {
    const token = (await push.isAllowed()) && (await push.token())
    if (token && token !== store.getState().getTokenFirebase.token) dispatch(getTokenFirebase(token))
  }

  const start = useEffectEvent(() => {
    const state = store.getState()
    // A first run that was broken off has left no token.
    if (!state.clickFirstRunApp.isRunFirstApp || !state.getTokenFirebase.token) return void firstRun()
    renewToken().catch(console.log)
    goOn()
  })
  useEffect(() => start(), [])

  useEffect(
    () =>
      listen(({ type }) => {
        const { result } = store.getState().getVersion
        if (type !== getVersion.types.SUCCESS || !result || !needUpdate(result.number)) return
        const text = 'You will have to update your app to the lastest version to continue using.'
        showDialog('Please Update', text, [{ text: strings.ok, onPress: openStorePage }])
      }),
    [store],
  )

  return (
    <ImageBackground
      source={BG_SPLASH_SCREEN_3}
      style={{ width: WINDOW_WIDTH, height: WINDOW_HEIGHT }}
      testID="splash"
    />
  )
}
