import type { StyleProp, ViewStyle } from 'react-native'

/** Shows a server's rich text. Its scripts never run, and a pressed link opens outside the app. */
export type HtmlViewProps = {
  html: string
  /** As high as its text, for a place in a page that scrolls. Otherwise it scrolls in the room that it is given. */
  fitted?: boolean
  style?: StyleProp<ViewStyle>
}
