import type { ColorValue } from 'react-native'

export type RefreshControlProps = {
  refreshing: boolean
  onRefresh?: () => void
  enabled?: boolean
  /** The spinner's colour on iOS. */
  tintColor?: ColorValue
  /** The spinner's colours on Android. */
  colors?: ColorValue[]
}
