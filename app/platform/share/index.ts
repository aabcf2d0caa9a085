import { Share } from 'react-native'
import { device } from '../device'
import type { ShareSheet } from './types'

export type * from './types'

export const shareSheet: ShareSheet = async ({ title, message, url }) => {
  // Android shares nothing but the message, so the link goes into it.
  const text = device.isIos || message.includes(url) ? message : `${message} ${url}`.trim()
  const { action } = await Share.share({ title, message: text, url }, { dialogTitle: title, subject: title })
  return action === Share.dismissedAction ? 'dismissed' : 'shared'
}
