import type { ColorValue } from 'react-native'

export type RefreshControlProps = {
  testID?: string
  accessibilityLabel?: string
  refreshing: boolean
  onRefresh?: () => void
  enabled?: boolean
  /** The spinner's colour on iOS. */
  tintColor?: ColorValue
  /** The spinner's colours on Android. */
  colors?: ColorValue[]
}
