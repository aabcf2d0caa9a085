import { askPhone, hasPhone, onPhoneEvent } from '../phoneHelper'
import type { Links } from './types'

const isWebAddress = (url: string) => /^https?:/i.test(url)

/** A browser keeps the link in its address bar; only the first page there was opened by it. */
const isOpenedAnew = () =>
  performance.getEntriesByType('navigation').every(entry => 'type' in entry && entry.type === 'navigate')

export const links: Links = {
  canOpen: async url => isWebAddress(url) || (hasPhone && askPhone<boolean>('links', 'canOpen', url)),
  async open(url) {
    if (isWebAddress(url)) window.open(url, '_blank', 'noopener')
    else await askPhone('links', 'open', url)
  },
  opening: async () => (isOpenedAnew() ? window.location.href : null),
  onLink: handler => onPhoneEvent('link', ({ url }) => handler(url)),
}
