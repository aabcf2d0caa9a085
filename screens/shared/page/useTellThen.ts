import { NavigationContext } from '@react-navigation/native'
import { use } from 'react'
import { showAlert } from '@/state/alerts'

/** Tells how something has ended, then goes on. Whoever has left the page meanwhile stays where they are. */
export function useTellThen() {
  const page = use(NavigationContext)
  return (message: string, goOn: () => void) =>
    showAlert(message, () => {
      if (page?.isFocused() ?? true) goOn()
    })
}
