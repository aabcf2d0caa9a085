import { showAlert } from '@/state/alerts'
import { useWhileInFront } from './useWhileInFront'

/** Tells how something has ended, then goes on. Whoever has left the page meanwhile stays where they are. */
export function useTellThen() {
  const whileInFront = useWhileInFront()
  return (message: string, goOn: () => void) => showAlert(message, whileInFront(goOn))
}
