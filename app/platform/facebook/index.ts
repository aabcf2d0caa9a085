import { AccessToken, LoginManager } from 'react-native-fbsdk-next'
import type { Facebook, FacebookProfile } from './types'

export type { FacebookProfile } from './types'

const FIELDS = 'id,name,first_name,email,picture.type(large),last_name'

export const facebook: Facebook = {
  async logIn(permissions) {
    const { isCancelled } = await LoginManager.logInWithPermissions(permissions)
    return { cancelled: isCancelled }
  },
  async token() {
    const current = await AccessToken.getCurrentAccessToken()
    if (!current) throw new Error('Nobody is logged in to Facebook')
    return current.accessToken
  },
  async me(token) {
    const query = `access_token=${encodeURIComponent(token)}&fields=${encodeURIComponent(FIELDS)}`
    const reply = await fetch(`https://graph.facebook.com/me?${query}`)
    if (!reply.ok) throw new Error(`Facebook answered ${reply.status}`)
    const profile: FacebookProfile = await reply.json()
    return profile
  },
  logOut: async () => LoginManager.logOut(),
}
