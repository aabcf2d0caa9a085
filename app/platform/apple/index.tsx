import * as AppleAuthentication from 'expo-apple-authentication'
import type { Apple, AppleButtonProps } from './types'

const { FULL_NAME, EMAIL } = AppleAuthentication.AppleAuthenticationScope
const { WHITE, WHITE_OUTLINE } = AppleAuthentication.AppleAuthenticationButtonStyle
const { AUTHORIZED } = AppleAuthentication.AppleAuthenticationCredentialState

export const apple: Apple = {
  available: () => AppleAuthentication.isAvailableAsync(),
  async request() {
    const signedIn = await AppleAuthentication.signInAsync({ requestedScopes: [EMAIL, FULL_NAME] })
    const { user, identityToken, email, fullName } = signedIn
    return {
      user,
      identityToken: identityToken ?? undefined,
      email: email ?? undefined,
      fullName: { givenName: fullName?.givenName ?? undefined, familyName: fullName?.familyName ?? undefined },
    }
  },
  state: async user =>
    (await AppleAuthentication.getCredentialStateAsync(user)) === AUTHORIZED ? 'authorized' : 'refused',
}

export function AppleButton({ outlined, ...rest }: AppleButtonProps) {
  return (
    <AppleAuthentication.AppleAuthenticationButton
      buttonType={AppleAuthentication.AppleAuthenticationButtonType.SIGN_IN}
      buttonStyle={outlined ? WHITE_OUTLINE : WHITE}
      {...rest}
    />
  )
}
