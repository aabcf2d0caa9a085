/** The data record of a push message. */
export type PushData = Record<string, string | undefined>

export type Push = {
  askPermission: () => Promise<boolean>
  token: () => Promise<string>
  /** The message whose notification started the app. */
  launching: () => Promise<PushData | null>
  /** A notification opened while the app was in the background. */
  onOpened: (handler: (data: PushData) => void) => () => void
  onForeground: (handler: (data: PushData) => void) => () => void
  /** The number on the app's icon. */
  setBadge: (count: number) => Promise<void>
}
