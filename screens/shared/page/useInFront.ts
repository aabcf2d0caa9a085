import { useCallback, useEffect, useEffectEvent, useRef } from 'react'
import { AppState } from 'react-native'
import { SCREENS } from '@/app/navigation/routeNames'
import { NavigationService } from '@/app/navigation/service'
import { useShown } from '@/app/navigation/useIsShown'

/** It draws the next screen ahead, and nobody comes back from it. */
const isSplash = () => NavigationService.getCurrentRoute()?.routeName === SCREENS.Splash

/** Tells whether the user sees the screen. `onReturn` runs when that is so again, after another screen or another app. */
export function useInFront(onReturn = () => {}) {
  const { isShown, follow } = useShown()
  const isInFront = useCallback(() => isShown() && AppState.currentState !== 'background', [isShown])
  const wasLeft = useRef(false)
  const comeBack = useEffectEvent(onReturn)
  useEffect(() => {
    const look = () => {
      const isBack = isInFront() && wasLeft.current
      wasLeft.current = !isInFront() && !isSplash()
      if (isBack) comeBack()
    }
    look()
    const stop = follow(look)
    const app = AppState.addEventListener('change', look)
    return () => {
      stop()
      app.remove()
    }
  }, [follow, isInFront])
  return isInFront
}
