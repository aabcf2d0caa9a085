import type { EnrolmentOrder, PaymentMethodSetting } from '@/api/records'
import { PaymentMethodId, TYPE_TEACHER } from '@/app/constants/codes'
import { banks, paymentMethods } from '../market/catalogue'
import type { Payment } from '../market/types'
import { text } from '../market/values'
import { nextId } from '../market/world'
import { confirm, reserve } from './enrolling'
import { done, refuse, type Context, type Handlers } from './handler'
import { checkoutLink, settle, walletLink } from './paymentReturns'

const texts = {
  credits: text('You do not have that many credits.', '積分不足。'),
  stamps: text('You do not have enough stamps.', '印花不足。'),
  notRedeemable: text('Stamps cannot buy this course.', '此課程不可用印花兌換。'),
  unpaid: text('The payment has not gone through.', '付款尚未完成。'),
  saved: text('Your payout method has been saved.', '收款方式已儲存。'),
}

/** An enrolment that credits pay in full is settled at once, like one by card. */
function pay(order: EnrolmentOrder, method: PaymentMethodId, context: Context): Payment {
  const { world, student, say } = context
  const credits = Number(order.wallet) || 0
  if (credits > student.credits) refuse(say(texts.credits))
  const enrolment = reserve(order, { method, credits }, context)
  const paidByCredits = credits >= enrolment.price
  if (paidByCredits) enrolment.method = 'credits'
  const payment: Payment = { id: nextId(world.payments), method, outcome: 'waiting', enrolmentId: enrolment.id }
  world.payments.push(payment)
  if (paidByCredits || method === PaymentMethodId.STRIPE) settle(payment, true, context)
  return payment
}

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

export const checkout: Handlers = {
  getWallet: (_, { student }) => student.credits,
  /** Whoever pays is offered no bank transfer: the checkouts go by the order of the other three. */
  getPaymentMethod: ({ flag }, context) => ({
    payment_method: paymentMethods
      .filter(({ id }) => !flag || id !== PaymentMethodId.BANK)
      .map(({ name, ...method }) => ({ ...method, name: context.say(name) })),
    ...(context.session?.roles.includes(TYPE_TEACHER) ? payout(context) : nowhere),
  }),

  createPaymePaymentEnrolClass(order, context) {
    const payment = pay(order, PaymentMethodId.PAYME, context)
    return { webLink: walletLink(payment), paymentRequestId: payment.id }
  },
  createPaypalPaymentEnrolClass(order, context) {
    const payment = pay(order, PaymentMethodId.PAYPAL, context)
    return { id: payment.id, links: checkoutLink(payment, context.address) }
  },
  createStripePaymentEnrolClass(order, context) {
    pay(order, PaymentMethodId.STRIPE, context)
    return {}
  },
  getPaymeStatus: ({ payment_receipt: paymentId }, { world, say }) =>
    world.payments.some(({ id, outcome }) => id === paymentId && outcome === 'paid') ? {} : refuse(say(texts.unpaid)),
  updateStripePaymentStatus: () => ({}),

  exChageStamp({ fist_name_related, ...order }, context) {
    const { world, student, say } = context
    const { stampPrice: stamps } = world.courseOf({ classId: order.course_class_id })
    if (!stamps) refuse(say(texts.notRedeemable))
    if (stamps > student.stamps) refuse(say(texts.stamps))
    confirm(
      reserve({ ...order, first_name_related: fist_name_related }, { method: 'stamps', stamps }, context),
      context,
    )
    return {}
  },

  getListBank: (_, { say }) => banks.map(({ id, name }) => ({ id, name: say(name) })),
  setPaymentSetting({ payment_id: method, bank_id: bankId, bank_account, bank_information }, { teacher, say }) {
    teacher.payout = { method, bankId, account: bank_information, holder: bank_account }
    return done(say(texts.saved))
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
