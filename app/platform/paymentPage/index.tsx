import { WebView } from 'react-native-webview'
import { isOwnPage } from './isOwnPage'
import type { PaymentPageProps } from './types'

/** Only the last page has such an element. It holds the outcome as a record, which nobody should have to read. */
const TELL_RESULT = `{
  const result = document.querySelector('pre')
  if (result) {
    result.style.color = 'white'
    window.ReactNativeWebView.postMessage(result.textContent)
  }
}
true`

export function PaymentPage(props: PaymentPageProps) {
  return (
    <WebView
      source={{ uri: props.address }}
      // Links to other apps, such as the bank's, go to the system, and the page stays.
      originWhitelist={['http*', 'about:*', 'data:*', 'blob:*']}
      mixedContentMode="compatibility"
      thirdPartyCookiesEnabled
      incognito={props.forgetful}
      startInLoadingState
      injectedJavaScript={TELL_RESULT}
      onMessage={({ nativeEvent: { url, data } }) => isOwnPage(url) && props.onResult(data)}
      onLoadStart={() => props.onStep(true)}
      onLoad={() => props.onStep(false)}
      onError={props.onError}
    />
  )
}
