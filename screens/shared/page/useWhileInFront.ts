import { useInFront } from './useInFront'

/** For what an open question or message leads to: once its page is no longer in front, the press does nothing. */
export function useWhileInFront() {
  const isInFront = useInFront()
  return (act: () => void) => () => {
    if (isInFront()) act()
  }
}
