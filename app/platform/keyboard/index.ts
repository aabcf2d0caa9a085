import { Keyboard } from 'react-native'
import type { KeyboardControl } from './types'

export const keyboard: KeyboardControl = {
  dismiss: () => Keyboard.dismiss(),
  goOnIn: () => {},
  onHide(handler) {
    const subscription = Keyboard.addListener('keyboardDidHide', handler)
    return () => subscription.remove()
  },
  staysOpen: {},
  passedOver: {},
  covered: {},
  forBox: wanted => wanted,
}
