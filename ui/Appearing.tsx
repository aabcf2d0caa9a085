import { View, type ViewProps } from 'react-native'
import { useReveal } from './KVScrollView'

/** Around what a press adds to a page: it comes into view as it appears. On a small phone it may stand below the edge. */
export function Appearing(props: ViewProps) {
  const [place] = useReveal(true)
  return <View {...props} ref={place} />
}
