import { Accuracy, getCurrentPositionAsync, requestForegroundPermissionsAsync } from 'expo-location'
import { type CurrentPosition, TIME_OUT } from './types'

export const currentPosition: CurrentPosition = async () => {
  if (!(await requestForegroundPermissionsAsync()).granted) return
  const { coords } = await Promise.race([
    getCurrentPositionAsync({ accuracy: Accuracy.Low, mayShowUserSettingsDialog: false }),
    new Promise<never>((_, reject) => setTimeout(reject, TIME_OUT, new Error('The location took too long'))),
  ])
  return coords
}
