import { askPhone } from '../phoneHelper'
import type { Facebook } from './types'

export type { FacebookProfile } from './types'

export const facebook: Facebook = {
  logIn: permissions => askPhone('facebook', 'logIn', permissions),
  token: () => askPhone('facebook', 'token'),
  me: token => askPhone('facebook', 'me', token),
  logOut: () => askPhone('facebook', 'logOut'),
}
