import { useEffect, useEffectEvent } from 'react'
import { BackHandler } from 'react-native'
import { useIsShown } from './useIsShown'

/** What Android's own back button does on a screen, in place of closing it. */
export function useBackPress(onPress: () => void) {
  const isShown = useIsShown()
  const press = useEffectEvent(onPress)
  useEffect(() => {
    if (!isShown) return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      press()
      return true
    })
    return () => listener.remove()
  }, [isShown])
}
