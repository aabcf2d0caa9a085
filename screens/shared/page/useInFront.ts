import { useCallback, useEffect, useEffectEvent, useRef } from 'react'
import { AppState } from 'react-native'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { useShown } from '@/app/stack/useIsShown'

/** It draws the next screen ahead, and nobody comes back from it. */
const isSplash = () => NavigationService.getCurrentRoute()?.routeName === SCREENS.Splash

/** Tells whether the user sees the screen. */
export function useInFront() {
  const { isShown } = useShown()
  return useCallback(() => isShown() && AppState.currentState !== 'background', [isShown])
}

/** Runs when the user sees the screen again, after another screen or another app. */
export function useReturn(onReturn: () => void) {
  const { follow } = useShown()
  const isInFront = useInFront()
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
}
