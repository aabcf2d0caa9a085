import type { Refund } from '@/api/records'
import { amountOf } from '@/app/constants/utils'
import type { Strings } from '@/app/i18n'
import { paidText } from '../shared/amounts'

const channels = [
  { channel: 'payme', text: 'refunded_to_payme', gap: '' },
  { channel: 'paypal', text: 'refunded_to_paypal', gap: '' },
  { channel: 'stripe', text: 'refunded_to_stripe', gap: '' },
  { channel: 'wallet', text: 'refunded_to_account_balance', gap: ' ' },
] as const

/** What went back, and by which way. */
export const refundLines = (refund: Partial<Refund>, t: Strings) =>
  channels.flatMap(({ channel, text, gap }) => {
    const amount = refund[channel]
    if (!amountOf(amount)) return []
    return `${t[text]} ${paidText(gap + String(amount).replace(/\.0*$/, ''))}`
  })
