import { AccessToken, AuthenticationToken, LoginManager, Profile } from 'react-native-fbsdk-next'
import { device } from '../device'
import type { Facebook, FacebookProfile } from './types'

export type { FacebookProfile } from './types'

const FIELDS = 'id,name,first_name,email,picture.type(large),last_name'

const nobody = () => new Error('Nobody is logged in to Facebook')

/** An iPhone's user isn't asked for leave to track, so Facebook's server answers nothing there: its kit knows who it is. */
async function profileOfKit(): Promise<FacebookProfile> {
  const { userID, name, firstName, lastName, email, imageURL } = (await Profile.getCurrentProfile()) ?? {}
  if (!userID) throw nobody()
  return {
    id: userID,
    name: name ?? undefined,
    first_name: firstName ?? undefined,
    last_name: lastName ?? undefined,
    email: email ?? undefined,
    picture: { data: { url: imageURL ?? undefined } },
  }
}

async function profileOfServer(token: string) {
  const reply = await fetch(`https://graph.facebook.com/me?fields=${encodeURIComponent(FIELDS)}`, {
    headers: { Authorization: `Bearer ${token}` },
  })
  if (!reply.ok) throw new Error(`Facebook answered ${reply.status}`)
  const profile: FacebookProfile = await reply.json()
  return profile
}

export const facebook: Facebook = {
  async logIn(permissions) {
    const { isCancelled } = await LoginManager.logInWithPermissions(permissions, 'limited')
    return { cancelled: isCancelled }
  },
  async token() {
    const token = device.isIos
      ? (await AuthenticationToken.getAuthenticationTokenIOS())?.authenticationToken
      : (await AccessToken.getCurrentAccessToken())?.accessToken
    if (!token) throw nobody()
    return token
  },
  me: token => (device.isIos ? profileOfKit() : profileOfServer(token)),
  logOut: async () => LoginManager.logOut(),
}
