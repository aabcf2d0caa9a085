import { GoogleSignin } from '@react-native-google-signin/google-signin'
import { GOOGLE_IOS_CLIENT } from '@/app/constants/config'
import { device } from '../device'
import type { Google } from './types'

function kit() {
  // On an iPhone Google's kit ends the app when it has none.
  if (device.isIos && !GOOGLE_IOS_CLIENT) throw new Error('This build has no registration with Google')
  GoogleSignin.configure({
    scopes: ['https://www.googleapis.com/auth/calendar'],
    iosClientId: GOOGLE_IOS_CLIENT,
  })
  return GoogleSignin
}

export const google: Google = {
  isSignedIn: async () => GoogleSignin.hasPreviousSignIn(),
  async signIn() {
    await GoogleSignin.hasPlayServices()
    if ((await kit().signIn()).type === 'cancelled') throw new Error('The Google sign-in was cancelled')
  },
  async tokens() {
    // After a restart the kit knows the user again only when asked.
    if (!GoogleSignin.getCurrentUser()) await kit().signInSilently()
    // Android hands out the token that it keeps, even when Google no longer takes it.
    const { accessToken } = await GoogleSignin.getTokens()
    await GoogleSignin.clearCachedAccessToken(accessToken)
    return GoogleSignin.getTokens()
  },
  async signOut() {
    await kit().signOut()
  },
}
