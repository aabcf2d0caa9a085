import { View } from 'react-native'
import type { HtmlViewProps } from './types'

export function HtmlView({ html, style }: HtmlViewProps) {
  return (
    <View style={style}>
      <iframe
        sandbox="allow-popups allow-popups-to-escape-sandbox"
        srcDoc={html.replace('<head>', '<head><base target="_blank">')}
        style={{ border: 0, flex: 1, width: '100%' }}
      />
    </View>
  )
}
