import type { StyleProp, ViewStyle } from 'react-native'

export type Apple = {
  /** iOS 13 and later. */
  available: () => Promise<boolean>
  request: () => Promise<{
    user: string
    /** Signed by Apple: a server that checks it knows that this is the user. */
    identityToken?: string
    email?: string
    fullName?: { givenName?: string; familyName?: string }
  }>
  /** "authorized", or another text for a user who may not go on. */
  state: (user: string) => Promise<string>
}

/** The system's own button; `style` must give its width and height. */
export type AppleButtonProps = { outlined?: boolean; onPress: () => void; style: StyleProp<ViewStyle> }
