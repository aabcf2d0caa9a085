/** The data record of a push message. */
export type PushData = Record<string, string | undefined>

/** Apple's service hands on numbers as well. Fields of any other kind are not from our server. */
export const textsOf = (record: object | null | undefined): PushData =>
  Object.fromEntries(
    Object.entries(record ?? {}).flatMap(([name, value]) =>
      typeof value === 'string' || typeof value === 'number' ? [[name, String(value)]] : [],
    ),
  )

export type Push = {
  askPermission: () => Promise<boolean>
  /** Shows nothing to the user. */
  isAllowed: () => Promise<boolean>
  token: () => Promise<string>
  /** The message whose notification started the app. */
  launching: () => Promise<PushData | null>
  /** A notification opened while the app was in the background. */
  onOpened: (handler: (data: PushData) => void) => () => void
  onForeground: (handler: (data: PushData) => void) => () => void
  /** The number on the app's icon. */
  setBadge: (count: number) => Promise<void>
}
