import { StyleSheet } from 'react-native'
import { WebView } from 'react-native-webview'
import { WEB_HOSTS } from '@/app/constants/config'
import { Frame, playerAddress } from './player'
import type { VideoProps } from './types'

/** The player works only in a page that says where it comes from. */
const pageWith = (id: string) => ({
  baseUrl: WEB_HOSTS[0],
  html: `<meta name="viewport" content="width=device-width, initial-scale=1">
<body style="margin: 0; background: black">
<iframe src="${playerAddress(id)}" allow="encrypted-media" referrerpolicy="strict-origin-when-cross-origin"
  style="position: fixed; width: 100%; height: 100%; border: 0"></iframe>`,
})

export const Video = ({ id }: VideoProps) => (
  <Frame>
    {!!id && <WebView source={pageWith(id)} style={styles.player} scrollEnabled={false} allowsInlineMediaPlayback />}
  </Frame>
)

const styles = StyleSheet.create({ player: { backgroundColor: 'transparent' } })
