import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { pageOf } from './page'
import type { HtmlViewProps } from './types'

export function HtmlView({ html, fitted, style }: HtmlViewProps) {
  const [height, setHeight] = useState(1)
  const watch = useRef<ResizeObserver>(undefined)
  useEffect(() => () => watch.current?.disconnect(), [])
  return (
    <View style={[style, fitted && { height }]}>
      <iframe
        sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
        srcDoc={pageOf(html).replace('<head>', '<head><base target="_blank">')}
        style={{ border: 0, flex: 1, width: '100%' }}
        onLoad={({ currentTarget: { contentDocument } }) => {
          const text = contentDocument?.querySelector('main')
          if (!fitted || !text) return
          watch.current?.disconnect()
          watch.current = new ResizeObserver(() => setHeight(text.offsetHeight))
          watch.current.observe(text)
        }}
      />
    </View>
  )
}
