import { askPhone, hasPhone, onPhoneEvent } from '../phoneHelper'
import { textsOf, type Push } from './types'

export type { PushData } from './types'

const on =
  (phase: 'opened' | 'foreground'): Push['onOpened'] =>
  handler =>
    onPhoneEvent('push', event => event.phase === phase && handler(textsOf(event.data)))

export const push: Push = {
  askPermission: () => askPhone<boolean>('push', 'askPermission'),
  isAllowed: async () => hasPhone && push.askPermission(),
  token: () => askPhone<string>('push', 'token'),
  async launching() {
    const message = hasPhone ? await askPhone<object | null>('push', 'launching') : null
    return message && textsOf(message)
  },
  onOpened: on('opened'),
  onForeground: on('foreground'),
  async setBadge(count) {
    if (hasPhone) await askPhone('push', 'setBadge', count)
  },
}
