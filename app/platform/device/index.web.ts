import Constants from 'expo-constants'
import type { DeviceInfo } from './types'

export type { DeviceInfo } from './types'

const ID_KEY = 'kelvora.device-id'

/** A browser counts as an Android phone without a status bar. */
export const device: DeviceInfo = {
  isIos: false,
  typeCode: '1',
  window: { width: window.innerWidth, height: window.innerHeight },
  statusBarHeight: 0,
  hasNotch: false,
  appVersion: Constants.expoConfig?.version ?? '',
  async uniqueId() {
    const id = localStorage.getItem(ID_KEY) ?? crypto.randomUUID()
    localStorage.setItem(ID_KEY, id)
    return id
  },
}
