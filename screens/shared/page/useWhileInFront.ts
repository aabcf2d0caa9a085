import { NavigationContext } from '@react-navigation/native'
import { use } from 'react'

/** For what an open question or message leads to: once its page is no longer in front, the press does nothing. */
export function useWhileInFront() {
  const page = use(NavigationContext)
  return (act: () => void) => () => {
    if (page?.isFocused() ?? true) act()
  }
}
