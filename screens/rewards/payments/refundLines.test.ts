import { eng } from '@/app/i18n/eng'
import { refundLines } from './refundLines'

test.each([
  ['one way', { payme: '350.00', paypal: 0, stripe: '0.00', wallet: '0' }, ['Refunded to PayMe HK$350']],
  [
    'two ways, each with its own share',
    { price: '180.00', stripe: 80.5, wallet: '99.50' },
    ['Refunded to Stripe HK$80.5', 'Refunded to Account Balance HK$ 99.50'],
  ],
  ['no way that can be read', { payme: '', paypal: 'none' }, []],
])('a refund by %s', (_, refund, lines) => expect(refundLines(refund, eng)).toEqual(lines))
