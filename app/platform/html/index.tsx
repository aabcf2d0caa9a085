import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'
import { links } from '../links'
import { pageOf } from './page'
import type { HtmlViewProps } from './types'

const TELL_HEIGHT = `
const text = document.querySelector('main')
new ResizeObserver(() => window.ReactNativeWebView.postMessage(String(text.offsetHeight))).observe(text)
true`

function staysInside(url: string) {
  if (/^(https?|mailto|tel):/i.test(url)) links.open(url).catch(console.warn)
  return url.startsWith('about:')
}

export function HtmlView({ html, fitted = false, style }: HtmlViewProps) {
  const [height, setHeight] = useState(1)
  return (
    <View style={[style, fitted && { height }]}>
      <WebView
        source={{ html: pageOf(html) }}
        style={styles.page}
        // The page itself forbids the text's own scripts.
        javaScriptEnabled={fitted}
        injectedJavaScript={TELL_HEIGHT}
        onMessage={({ nativeEvent }) => setHeight(Number(nativeEvent.data) || 1)}
        scrollEnabled={!fitted}
        startInLoadingState={!fitted}
        originWhitelist={['*']}
        setSupportMultipleWindows={false}
        onShouldStartLoadWithRequest={({ url, isTopFrame }) => !isTopFrame || staysInside(url)}
      />
    </View>
  )
}

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } })
