export type DeviceInfo = {
  isIos: boolean
  typeCode: '1' | '2'
  /** Measured once, at start. */
  window: { width: number; height: number }
  statusBarHeight: number
  hasNotch: boolean
  /** The installed app's own version, for example 1.2.3. */
  appVersion: string
  /** Stands in for the push token on a phone that has none. */
  uniqueId: () => Promise<string>
}
