import { NavigationContext } from '@react-navigation/native'
import { createContext, use, useCallback, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react'

/** Of pages side by side on one screen only one is shown. */
export const PageShown = createContext(true)

/**
 * Whether a component's screen is the one on top, and its page the one shown there. Outside the navigator all are.
 * `isShown` is for whoever acts on it, `follow` hears of every change, and nothing is drawn again for either.
 */
export function useShown() {
  const navigation = use(NavigationContext)
  const isPageShown = use(PageShown)
  const follow = useCallback(
    (onChange: () => void) => {
      // A tab that is left in the same moment as its tab bar hears of no blur, only of the new state.
      const stops = (['focus', 'blur', 'state'] as const).map(event => navigation?.addListener(event, onChange))
      return () => stops.forEach(stop => stop?.())
    },
    [navigation],
  )
  const isShown = useCallback(() => (navigation?.isFocused() ?? true) && isPageShown, [navigation, isPageShown])
  return { isShown, follow }
}

/** Whether a component's screen is the one on top, for what is drawn. */
export function useIsShown() {
  const { isShown, follow } = useShown()
  return useSyncExternalStore(follow, isShown)
}

/**
 * Runs an effect once, when the component's screen is first on top. The splash draws the next screen ahead, out of
 * sight: what a user would notice, such as a question or another screen, must wait till then.
 */
export function useFirstShown(effect: () => void | (() => void)) {
  const isShown = useIsShown()
  const [wasShown, setWasShown] = useState(isShown)
  if (isShown && !wasShown) setWasShown(true)
  const begin = useEffectEvent(effect)
  useEffect(() => (wasShown ? begin() : undefined), [wasShown])
}
