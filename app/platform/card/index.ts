import {
  confirmPaymentSheetPayment,
  initPaymentSheet,
  initStripe,
  type PaymentMethod,
  presentPaymentSheet,
} from '@stripe/stripe-react-native'
import type { Card } from './types'

export type { CardResult } from './types'

const fail = (error?: { message: string }) => {
  if (error) throw new Error(error.message)
}

export const card: Card = {
  async open(publicKey) {
    await initStripe({ publishableKey: publicKey })
    const cards: PaymentMethod.Result[] = []
    const { error } = await initPaymentSheet({
      merchantDisplayName: 'Kelvora',
      customFlow: true,
      style: 'alwaysLight',
      intentConfiguration: {
        mode: { currencyCode: 'HKD', setupFutureUsage: 'OnSession' },
        paymentMethodTypes: ['card'],
        // The marketplace's server charges the card, so the kit's own payment ends here.
        confirmHandler(entered, _, done) {
          cards.push(entered)
          done({ error: { code: 'Failed', message: '' } })
        },
      },
    })
    fail(error)
    const { error: closed, didCancel } = await presentPaymentSheet()
    fail(closed)
    if (didCancel) throw new Error('The card form was closed')
    const { error: refused } = await confirmPaymentSheetPayment()
    if (!cards.length) throw new Error(refused?.message ?? 'The card form gave no card')
    return { id: cards[0].id, type: 'card' }
  },
}
