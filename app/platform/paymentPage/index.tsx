import { WebView } from 'react-native-webview'
import { links } from '../links'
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

/** Android's browsers take links to other apps in a form of their own: `intent://pay#Intent;scheme=bank;end`. */
const plainLink = (url: string) => url.replace(/^intent:(.*?)#Intent;(?:.*;)?scheme=([^;]+).*/i, '$2:$1')

/** Links to other apps, such as the bank's, go to the system, and the page stays. */
function staysInside(url: string) {
  const isPage = /^(https?|about|data|blob):/i.test(url)
  // An iPhone opens apps that it doesn't tell of, so it isn't asked first.
  if (!isPage) links.open(plainLink(url)).catch(console.log)
  return isPage
}

export function PaymentPage(props: PaymentPageProps) {
  return (
    <WebView
      source={{ uri: props.address }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => staysInside(url)}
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
