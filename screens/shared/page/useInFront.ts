import { useCallback, useEffect, useEffectEvent, useRef } from 'react'
import { AppState } from 'react-native'
import { useShown } from '@/app/navigation/useIsShown'

/** Tells whether the user sees the screen. `onReturn` runs when that is so again, after another screen or another app. */
export function useInFront(onReturn = () => {}) {
  const { isShown, follow } = useShown()
  const isInFront = useCallback(() => isShown() && AppState.currentState !== 'background', [isShown])
  const wasLeft = useRef(false)
  const comeBack = useEffectEvent(onReturn)
  useEffect(() => {
    const look = () => {
      const isBack = isInFront() && wasLeft.current
      wasLeft.current = !isInFront()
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
