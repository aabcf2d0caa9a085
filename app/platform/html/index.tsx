import { StyleSheet } from 'react-native'
import { WebView } from 'react-native-webview'
import { links } from '../links'
import type { HtmlViewProps } from './types'

function staysInside(url: string) {
  if (/^https?:/i.test(url)) links.open(url).catch(console.warn)
  return url.startsWith('about:')
}

export function HtmlView({ html, style }: HtmlViewProps) {
  return (
    <WebView
      source={{ html }}
      style={[styles.page, style]}
      javaScriptEnabled={false}
      startInLoadingState
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => !isTopFrame || staysInside(url)}
    />
  )
}

const styles = StyleSheet.create({ page: { backgroundColor: 'transparent' } })
