import { useEffect, useEffectEvent } from 'react'
import { useDispatch, useStore } from 'react-redux'
import { TEACHER_SCREEN } from '@/state/actionTypes'
import type { RootState } from '@/state/slices'
import { clickFirstRunApp, getTokenFirebase } from '@/state/slices/local'
import { Backdrop } from '@/ui/Backdrop'
import { WINDOW_HEIGHT, WINDOW_WIDTH } from './constants/layout'
import { device } from './platform/device'
import { push } from './platform/push'
import { SCREENS } from './stack/routeNames'
import { useNavigation } from './stack/useNavigation'
import { loadStartData } from './startData'

const STAY = 1500
/** Without a network some phones wait for their push token for ever. */
const PATIENCE = 5000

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

  return <Backdrop picture="splash" style={{ width: WINDOW_WIDTH, height: WINDOW_HEIGHT }} testID="splash" />
}
