import { copyText } from '../clipboard'
import type { ShareSheet } from './types'

export type * from './types'

export const shareSheet: ShareSheet = async ({ title, message, url }) => {
  try {
    await navigator.share({ title, text: message, url })
    return 'shared'
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed'
    await copyText(url)
    return 'copied'
  }
}
