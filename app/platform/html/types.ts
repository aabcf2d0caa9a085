import type { StyleProp, ViewStyle } from 'react-native'

/** Shows a whole page of a server's text. Scripts never run; a pressed link opens outside the app. */
export type HtmlViewProps = { html: string; style?: StyleProp<ViewStyle> }
