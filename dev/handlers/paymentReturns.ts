import type { PaymentReturn } from '@/api/codes'
import type { PlanTransaction } from '@/api/records'
import type { Payment, Plan } from '../market/types'
import { momentText, text } from '../market/values'
import type { World } from '../market/world'
import { confirm, obstacleTo } from './enrolling'
import { refuse, type Context, type Handler, type Handlers } from './handler'

export const unpaid = text('The payment has not gone through.', '付款尚未完成。')

/** The wallet app's link for a payment; having paid there, it opens the return link, which carries the payment's id. */
export const walletLink = ({ id, planId }: Payment) =>
  `payme://pay?flow=${planId ? 'create_course' : 'register_class'}&paymentRequestId=${id}`
/** The checkout page of the other provider. */
export const checkoutLink = ({ id }: Payment, address: string) => `${address}checkout?payment=${id}`

export const planRow = (plan: Plan): PlanTransaction => ({
  teacher_purchase_plan_transaction_id: plan.id,
  course_type_id: plan.courseType,
  max_lession_can_open_each_class: plan.maxLessons,
  date: momentText(plan.created),
  price: plan.price,
})
/** The plan as the app goes on with once it is paid for. */
export const paidPlan = ({ id, planId }: Payment, world: World) =>
  planId ? { ...planRow(world.plan(planId)), payment_receipt: id } : {}

/**
 * What a provider says of a payment: the enrolment or the plan that waited for it counts from now on, or has failed.
 * Money for a place that has gone in the meantime isn't taken.
 */
export function settle(payment: Payment, isPaid: boolean, market: Pick<Context, 'world' | 'push'>) {
  const { world } = market
  if (payment.outcome !== 'waiting') return
  if (payment.planId) world.plan(payment.planId).paid = isPaid
  const enrolment = payment.enrolmentId ? world.enrolment(payment.enrolmentId) : undefined
  const isTaken = isPaid && !(enrolment && obstacleTo(enrolment, world))
  payment.outcome = isTaken ? 'paid' : 'failed'
  if (!enrolment) return
  if (isTaken) confirm(enrolment, market)
  else enrolment.status = '0'
}

export const findPayment = (world: World, paymentId?: string) => world.payments.find(({ id }) => id === paymentId)
const report =
  (marker: PaymentReturn): Handler<PaymentReturn> =>
  ({ paymentRequestId }, context) => {
    const payment = findPayment(context.world, paymentRequestId)
    if (marker.endsWith('_fail')) {
      if (payment) settle(payment, false, context)
      return {}
    }
    // The link may come from anywhere: only the provider's word makes a payment.
    return payment?.outcome === 'paid' ? paidPlan(payment, context.world) : refuse(context.say(unpaid))
  }

export const paymentReturns: Handlers = {
  create_course_fail: report('create_course_fail'),
  create_course_success: report('create_course_success'),
  register_class_fail: report('register_class_fail'),
  register_class_success: report('register_class_success'),
}
