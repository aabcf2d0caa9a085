import { NavigationContext } from '@react-navigation/native'
import { use, useCallback, useSyncExternalStore } from 'react'

/** Whether a component's screen is the one on top; outside the navigator everything is. */
export function useIsShown() {
  const navigation = use(NavigationContext)
  const subscribe = useCallback(
    (onChange: () => void) => {
      const stops = (['focus', 'blur'] as const).map(event => navigation?.addListener(event, onChange))
      return () => stops.forEach(stop => stop?.())
    },
    [navigation],
  )
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true)
}
