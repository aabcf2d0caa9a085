import { BackHandler } from 'react-native'
import type { OnBackButton } from './types'

export const onBackButton: OnBackButton = handler => {
  const listener = BackHandler.addEventListener('hardwareBackPress', handler)
  return () => listener.remove()
}
