import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react'
import { AppState } from 'react-native'
import { useIsShown } from '@/app/navigation/useIsShown'

const subscribe = (onChange: () => void) => {
  const subscription = AppState.addEventListener('change', onChange)
  return () => subscription.remove()
}
const isAppOpen = () => AppState.currentState !== 'background'

/** Whether the user sees the screen. `onReturn` runs when that is so again, after another screen or another app. */
export function useInFront(onReturn: () => void) {
  const isShown = useIsShown()
  const isOpen = useSyncExternalStore(subscribe, isAppOpen)
  const isInFront = isShown && isOpen
  const wasLeft = useRef(false)
  const comeBack = useEffectEvent(onReturn)
  useEffect(() => {
    if (isInFront && wasLeft.current) comeBack()
    wasLeft.current = !isInFront
  }, [isInFront])
  return isInFront
}
