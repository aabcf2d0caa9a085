import type { PaymentMethodSetting } from '@/api/records'
import { PaymentMethodId, TYPE_TEACHER } from '@/app/constants/codes'
import { banks, paymentMethods } from '../market/catalogue'
import { text } from '../market/values'
import { done, type Context, type Handlers } from './handler'

const saved = text('Your payout method has been saved.', '收款方式已儲存。')

const nowhere: Omit<PaymentMethodSetting, 'payment_method'> = {
  current_method: '',
  bank_account: '',
  bank_information: '',
  bank_id: '',
}
function payout({ teacher }: Context) {
  const { method, bankId, account, holder } = teacher.payout
  return { current_method: method, bank_account: holder, bank_information: account, bank_id: bankId }
}

export const payouts: Handlers = {
  /** Whoever pays is offered no bank transfer: the checkouts go by the order of the other three. */
  getPaymentMethod: ({ flag }, context) => ({
    payment_method: paymentMethods
      .filter(({ id }) => !flag || id !== PaymentMethodId.BANK)
      .map(({ name, ...method }) => ({ ...method, name: context.say(name) })),
    ...(context.session?.roles.includes(TYPE_TEACHER) ? payout(context) : nowhere),
  }),

  getListBank: (_, { say }) => banks.map(({ id, name }) => ({ id, name: say(name) })),
  setPaymentSetting({ payment_id: method, bank_id: bankId, bank_account, bank_information }, { teacher, say }) {
    teacher.payout = { method, bankId, account: bank_information, holder: bank_account }
    return done(say(saved))
  },
  checkExistPaymentMethod: (_, { teacher: { payout: held, hasProof } }) => ({
    is_exist_payment_method: held.method !== '',
    is_exist_br_image: hasProof,
  }),
  /** The app asks only for what is missing and leaves the rest empty. */
  updateBankInfo({ payment_id, bank_id: bankId, bank_account, bank_information }, { teacher, pictures }) {
    const method = Object.values(PaymentMethodId).find(id => id === payment_id)
    if (method) teacher.payout = { method, bankId, account: bank_information, holder: bank_account }
    teacher.hasProof ||= pictures.length > 0
    return {}
  },
}
