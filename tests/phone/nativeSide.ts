import { createElement, useEffect, type Component } from 'react'
import { NativeModules, UIManager, type ViewProps } from 'react-native'
import { phone } from './phone'

// React Native's own components take part, not Jest's stand-ins, which hide what a scrolling page does with touches.
const components = ['View/View', 'TextInput/TextInput', 'ScrollView/ScrollView', 'RefreshControl/RefreshControl']
for (const component of [...components.map(name => `Components/${name}`), 'Text/Text', 'Modal/Modal'])
  jest.unmock(`react-native/Libraries/${component}`)
jest.doMock('react-native/Libraries/Components/View/ViewNativeComponent', () => {
  const stand: { default: (name: string) => typeof Component<ViewProps> } = jest.requireActual(
    '@react-native/jest-preset/jest/mockNativeComponent',
  )
  /** Android leaves a view disabled until it is told otherwise: silence isn't enough. */
  class View extends stand.default('View') {
    isDisabled = false
    render() {
      this.isDisabled = this.props.accessibilityState?.disabled ?? this.isDisabled
      return super.render()
    }
  }
  return { __esModule: true, default: View }
})

/** The native side of each package that the app uses, as little of it as the app asks for. */

const answer = async (granted = true) => ({ granted })
const pickerOf = (action: string) => ({
  open: async () => ({ action, timestamp: phone.moment.getTime(), utcOffset: 480 }),
  dismiss: async () => true,
})
const nativeModules: Record<string, object> = {
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
  RNCDatePicker: pickerOf('dateSetAction'),
  RNCTimePicker: pickerOf('timeSetAction'),
  RNCWebViewModule: { isFileUploadSupported: async () => true, shouldStartLoadWithLockIdentifier() {} },
  RNMapsAirModule: {},
}
for (const [name, value] of Object.entries(nativeModules))
  Object.defineProperty(NativeModules, name, { configurable: true, enumerable: true, value })

Object.assign(UIManager, { viewIsDescendantOf() {} })

jest.doMock('@react-native-google-signin/google-signin', () => ({ GoogleSignin: { hasPreviousSignIn: () => false } }))
jest.doMock('react-native-fbsdk-next', () => ({ LoginManager: { logOut() {} } }))
jest.doMock('@stripe/stripe-react-native', () => {
  type Sheet = { intentConfiguration: { confirmHandler: (card: object, saved: boolean, done: () => void) => void } }
  let sheet: Sheet
  return {
    initStripe: async () => {},
    async initPaymentSheet(wanted: Sheet) {
      sheet = wanted
      return {}
    },
    presentPaymentSheet: async () => ({ didCancel: phone.card === 'closed' }),
    confirmPaymentSheetPayment: () =>
      new Promise(done => sheet.intentConfiguration.confirmHandler({ id: 'pm_1' }, false, () => done({}))),
  }
})

jest.doMock('expo-camera', () => ({
  Camera: { requestCameraPermissionsAsync: () => answer(phone.camera) },
  CameraView: ({ onBarcodeScanned, ...props }: { onBarcodeScanned: (code: object) => void }) =>
    createElement('CameraView', {
      ...props,
      onBarcodeScanned: ({ nativeEvent }: { nativeEvent: object }) => onBarcodeScanned(nativeEvent),
    }),
}))
const picked = { uri: 'file:///mock/cache/picked.jpg', width: 1600, height: 1200 }
jest.doMock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: () => answer(phone.camera),
  launchCameraAsync: async () => ({ assets: [picked] }),
  launchImageLibraryAsync: async () => ({ assets: [picked] }),
}))
jest.doMock('expo-media-library', () => ({
  requestPermissionsAsync: () => answer(),
  Asset: { create: async (uri: string) => void phone.album.push(uri) },
}))
jest.doMock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg', PNG: 'png' },
  ImageManipulator: {
    manipulate: () => ({
      rotate() {},
      crop() {},
      resize() {},
      renderAsync: async () => ({ saveAsync: async () => picked }),
    }),
  },
}))
jest.doMock('expo-location', () => ({
  Accuracy: { Low: 2 },
  requestForegroundPermissionsAsync: () => answer(),
  getCurrentPositionAsync: async () => ({ coords: { latitude: 22.3, longitude: 114.2 } }),
}))
jest.doMock('expo-notifications', () => ({
  AndroidImportance: { HIGH: 6 },
  setNotificationChannelAsync: async () => null,
  requestPermissionsAsync: () => answer(),
  getPermissionsAsync: () => answer(),
  getDevicePushTokenAsync: async () => ({ data: 'push-token' }),
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse() {},
  addNotificationResponseReceivedListener: () => ({ remove() {} }),
  addNotificationReceivedListener: () => ({ remove() {} }),
  setBadgeCountAsync: async () => true,
}))
jest.doMock('expo-secure-store', () => {
  const kept = new Map<string, string>()
  return {
    getItemAsync: async (key: string) => kept.get(key) ?? null,
    setItemAsync: async (key: string, text: string) => void kept.set(key, text),
    deleteItemAsync: async (key: string) => void kept.delete(key),
  }
})
jest.doMock('expo-image', () => ({
  Image({ onLoadEnd, ...props }: { onLoadEnd?: () => void }) {
    useEffect(() => onLoadEnd?.(), [onLoadEnd])
    return createElement('ExpoImage', props)
  },
}))
jest.doMock(
  'react-native-safe-area-context',
  () => jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
)
jest.doMock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
)
