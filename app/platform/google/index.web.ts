import { askPhone } from '../phoneHelper'
import type { Google } from './types'

export const google: Google = {
  isSignedIn: () => askPhone('google', 'isSignedIn'),
  signIn: () => askPhone('google', 'signIn'),
  tokens: () => askPhone('google', 'tokens'),
  signOut: () => askPhone('google', 'signOut'),
}
