import { Linking } from 'react-native'
import type { Links } from './types'

export const links: Links = {
  canOpen: url => Linking.canOpenURL(url),
  open: url => Linking.openURL(url),
  opening: () => Linking.getInitialURL(),
  onLink(handler) {
    const subscription = Linking.addEventListener('url', ({ url }) => handler(url))
    return () => subscription.remove()
  },
}
