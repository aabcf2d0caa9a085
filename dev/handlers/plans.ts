import dayjs from 'dayjs'
import { randomUUID } from 'node:crypto'
import type { PlanOrder } from '@/api/records'
import { PaymentMethodId } from '@/app/constants/codes'
import { courseTypes, PLAN_DAYS, planPrice } from '../market/catalogue'
import type { Payment, Plan } from '../market/types'
import { dateText } from '../market/values'
import { nextId } from '../market/world'
import type { Context, Handlers } from './handler'
import { checkoutLink, planRow, walletLink } from './paymentReturns'

/** A listing plan for as many lessons as the order's price row stands for. */
function order(request: PlanOrder, isFree: boolean, { world, teacher }: Context): Plan {
  const { course_type_id: courseType, table_price_regular_course_id: priceId } = request
  const maxLessons = Number(priceId) || 1
  const plan: Plan = {
    id: nextId(world.plans),
    teacherId: teacher.id,
    courseType,
    maxLessons,
    price: isFree ? 0 : planPrice(maxLessons),
    created: new Date(),
    expiry: dayjs().add(PLAN_DAYS, 'day').toDate(),
    paid: isFree,
  }
  world.plans.push(plan)
  return plan
}
function pay(request: PlanOrder, method: PaymentMethodId, context: Context) {
  const plan = order(request, false, context)
  const payment: Payment = { id: randomUUID(), method, outcome: 'waiting', planId: plan.id }
  context.world.payments.push(payment)
  return { plan: planRow(plan), payment }
}

const plansOf = ({ world, teacher }: Context) => world.plans.filter(({ teacherId }) => teacherId === teacher.id)
const unused = (context: Context) =>
  plansOf(context).filter(({ paid, courseId, expiry }) => paid && !courseId && expiry > new Date())

export const plans: Handlers = {
  setCreateCourseFreeInfo: (request, context) => planRow(order(request, true, context)),
  createPaymePaymentPurchasePlan(request, context) {
    const { plan, payment } = pay(request, PaymentMethodId.PAYME, context)
    return { ...plan, webLink: walletLink(payment) }
  },
  createPaypalPaymentPurchasePlan(request, context) {
    const { plan, payment } = pay(request, PaymentMethodId.PAYPAL, context)
    return { ...plan, links: checkoutLink(payment, context.address) }
  },
  getSchemesUrlPayMe: () => ({}),

  getListTeacherPurchasePlan: (_, context) => unused(context).map(planRow),
  getStatusPurchasePlanDetail: (_, context) =>
    unused(context).map(plan => ({
      teacher_purchase_plan_transaction_id: plan.id,
      course_type_id: plan.courseType,
      max_lession_can_open_each_class: plan.maxLessons,
      expiry: dateText(plan.expiry),
    })),
  getListTransactionHistoryPurchasePlan: ({ status }, context) =>
    plansOf(context)
      .filter(({ price, paid }) => price && paid === (status === '1'))
      .toReversed()
      .map(plan => {
        const type = courseTypes.find(({ id }) => id === plan.courseType)
        return { ...planRow(plan), course_type_name: type && context.say(type.name) }
      }),
}
