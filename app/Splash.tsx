import { useEffect, useEffectEvent } from 'react'
import { ImageBackground } from 'react-native'
import { useDispatch, useStore } from 'react-redux'
import { BG_SPLASH_SCREEN_3 } from '@/app/constants/images'
import { TEACHER_SCREEN } from '@/state/actionTypes'
import { baseRequest } from '@/state/baseRequest'
import type { RootState } from '@/state/slices'
import { clickFirstRunApp, getTokenFirebase } from '@/state/slices/local'
import { listen } from '@/state/useRequest'
import { getVersion } from '@/tasks/accounts'
import { WINDOW_HEIGHT, WINDOW_WIDTH } from './constants/layout'
import { needUpdate } from './constants/version'
import { strings } from './i18n'
import { SCREENS } from './navigation/routeNames'
import { NavigationService } from './navigation/service'
import { useNavigation } from './navigation/useNavigation'
import { device } from './platform/device'
import { showDialog } from './platform/dialog'
import { links } from './platform/links'
import { push } from './platform/push'
import { loadStartData } from './startData'

const STAY = 1500
const STORE_PAGE = 'market://details?id=com.brenmoor.kelvora.app'
const ANDROID_VERSION = '6'

const openStorePage = () => links.open(STORE_PAGE).catch(failure => console.log('An error occurred', failure))

/** The push token, or the phone's own id where permission is refused or push messages don't work. */
async function deviceToken(allowed: boolean) {
  const token = allowed ? await push.token().catch(failure => void console.log(failure)) : ''
  return token || device.uniqueId()
}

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
  const firstRun = async () => {
    let allowed = false
    try {
      allowed = await push.askPermission()
      dispatch(clickFirstRunApp())
    } catch (failure) {
      console.log(failure)
    }
    dispatch(getTokenFirebase(await deviceToken(allowed)))
    loadStartData.student()
  }
  const laterRun = () => {
    const state = store.getState()
    dispatch(getVersion({ ...baseRequest(state), type_id: ANDROID_VERSION }))
    loadStartData[state.auth.currentSession === TEACHER_SCREEN ? 'teacher' : 'student']()
  }

  const start = useEffectEvent(async () => {
    if (store.getState().clickFirstRunApp.isRunFirstApp) laterRun()
    else await firstRun()
    setTimeout(() => navigation.replace(next()), STAY)
    setTimeout(() => NavigationService.prepare(next()), STAY / 5)
  })
  useEffect(() => void start(), [])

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
