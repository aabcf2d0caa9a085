import { use, useCallback, useEffect, useEffectEvent, useRef } from 'react'
import { AppState } from 'react-native'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { PageShown, useShown } from '@/app/stack/useIsShown'
import { useTabPress } from '@/app/stack/useTabPress'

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

/** Runs when a tab leads back, be it below the page or above, and before `useReturn` does. */
export function useTabReturn(onReturn: () => void) {
  useTabPress(selected => !selected && onReturn())
  const isPageShown = use(PageShown)
  const turn = useEffectEvent(onReturn)
  useEffect(() => {
    if (isPageShown) turn()
  }, [isPageShown])
}
