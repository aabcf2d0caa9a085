import * as Application from 'expo-application'
import Constants from 'expo-constants'
import { Dimensions, Platform } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'
import type { DeviceInfo } from './types'

export type { DeviceInfo } from './types'

const isIos = Platform.OS === 'ios'

export const device: DeviceInfo = {
  isIos,
  /** Sign-in requests name the system by this code. */
  typeCode: isIos ? '2' : '1',
  window: Dimensions.get('window'),
  statusBarHeight: Constants.statusBarHeight,
  hasNotch: isIos && (initialWindowMetrics?.insets.top ?? 0) > 20,
  appVersion: Application.nativeApplicationVersion ?? '',
  uniqueId: async () => (isIos ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ?? '',
}
