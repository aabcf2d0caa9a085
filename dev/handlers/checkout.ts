import { randomUUID } from 'node:crypto'
import type { EnrolmentOrder } from '@/api/records'
import { PaymentMethodId } from '@/app/constants/codes'
import type { Payment } from '../market/types'
import { order } from './enrolling'
import { refuse, type Context, type Handlers } from './handler'
import { checkoutLink, findPayment, settle, unpaid, walletLink } from './paymentReturns'
import { amountDue } from './prices'

/** An enrolment that credits pay in full is settled at once, like one by card. */
function pay(request: EnrolmentOrder, method: PaymentMethodId, context: Context): Payment {
  const enrolment = order(request, { method, credits: Math.max(0, Number(request.wallet) || 0) }, context)
  const isPaid = amountDue(enrolment) === 0
  if (isPaid) enrolment.method = 'credits'
  const payment: Payment = { id: randomUUID(), method, outcome: 'waiting', enrolmentId: enrolment.id }
  context.world.payments.push(payment)
  if (isPaid || method === PaymentMethodId.STRIPE) settle(payment, true, context)
  return payment
}

export const checkout: Handlers = {
  getWallet: (_, { student }) => student.credits,
  createPaymePaymentEnrolClass(request, context) {
    const payment = pay(request, PaymentMethodId.PAYME, context)
    return { webLink: walletLink(payment), paymentRequestId: payment.id }
  },
  createPaypalPaymentEnrolClass(request, context) {
    const payment = pay(request, PaymentMethodId.PAYPAL, context)
    return { id: payment.id, links: checkoutLink(payment, context.address) }
  },
  createStripePaymentEnrolClass(request, context) {
    pay(request, PaymentMethodId.STRIPE, context)
    return {}
  },
  getPaymeStatus: ({ payment_receipt: id }, { world, say }) =>
    findPayment(world, id)?.outcome === 'paid' ? {} : refuse(say(unpaid)),
  updateStripePaymentStatus: () => ({}),

  /** The student has left the payment page of a private lesson. Without a receipt it is the class's last one. */
  removeClassLesson({ paymentRequestId, course_class_id: classId }, context) {
    const { world, student } = context
    const left = world.payments.findLast(({ id, enrolmentId }) => {
      const enrolment = enrolmentId ? world.enrolment(enrolmentId) : undefined
      return (
        enrolment?.studentId === student.id &&
        (paymentRequestId ? id === paymentRequestId : enrolment.classId === classId)
      )
    })
    if (left) settle(left, false, context)
    return {}
  },
}
