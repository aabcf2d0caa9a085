import { askPhone, hasPhone, onPhoneEvent } from '../phoneHelper'
import type { Links } from './types'

const isWebAddress = (url: string) => /^https?:/i.test(url)

export const links: Links = {
  canOpen: async url => isWebAddress(url) || (hasPhone && askPhone<boolean>('links', 'canOpen', url)),
  async open(url) {
    if (isWebAddress(url)) window.open(url, '_blank', 'noopener')
    else await askPhone('links', 'open', url)
  },
  opening: async () => window.location.href,
  onLink: handler => onPhoneEvent('link', ({ url }) => handler(url)),
}
