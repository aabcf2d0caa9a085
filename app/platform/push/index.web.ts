import { askPhone, hasPhone, onPhoneEvent } from '../phoneHelper'
import type { Push } from './types'

export type { PushData } from './types'

const on =
  (phase: 'opened' | 'foreground'): Push['onOpened'] =>
  handler =>
    onPhoneEvent('push', event => event.phase === phase && handler(event.data))

export const push: Push = {
  askPermission: () => askPhone<boolean>('push', 'askPermission'),
  token: () => askPhone<string>('push', 'token'),
  launching: async () => (hasPhone ? askPhone('push', 'launching') : null),
  onOpened: on('opened'),
  onForeground: on('foreground'),
  async setBadge(count) {
    if (hasPhone) await askPhone('push', 'setBadge', count)
  },
}
