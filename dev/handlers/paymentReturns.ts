import type { PaymentReturn } from '@/api/codes'
import type { PlanTransaction } from '@/api/records'
import { confirm, release } from './enrolling'
import type { Context, Handler, Handlers } from './handler'
import type { Payment, Plan } from '../market/types'
import type { World } from '../market/world'
import { momentText } from '../market/values'

/** The wallet app's link for a payment; paying there opens the return link, which carries the payment's id. */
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

/** Ends a payment: the enrolment or the plan that waited for it counts from now on, or has failed. */
export function settle(payment: Payment, isPaid: boolean, market: Pick<Context, 'world' | 'push'>) {
  const { world } = market
  if (payment.outcome !== 'waiting') return
  payment.outcome = isPaid ? 'paid' : 'failed'
  if (payment.planId) world.plan(payment.planId).paid = isPaid
  if (payment.enrolmentId) (isPaid ? confirm : release)(world.enrolment(payment.enrolmentId), market)
}

const findPayment = (world: World, paymentId?: string) => world.payments.find(({ id }) => id === paymentId)
const end =
  (isPaid: boolean): Handler<PaymentReturn> =>
  ({ paymentRequestId }, context) => {
    const payment = findPayment(context.world, paymentRequestId)
    if (payment) settle(payment, isPaid, context)
    return {}
  }

export const paymentReturns: Handlers = {
  create_course_fail: end(false),
  register_class_fail: end(false),
  register_class_success: end(true),
  create_course_success({ paymentRequestId }, context) {
    end(true)({ paymentRequestId }, context)
    const { plans } = context.world
    const planId = findPayment(context.world, paymentRequestId)?.planId
    const plan = plans.find(({ id }) => id === planId) ?? plans[plans.length - 1]
    return { ...planRow(plan), payment_receipt: paymentRequestId ?? plan.id }
  },
}
