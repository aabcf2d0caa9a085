import { apiClient } from '@/api/client'
import type { PaymentReturn } from '@/api/codes'
import type { BaseRequest, Reply } from '@/api/endpoint'
import type { PlanOrder, PlanTransaction } from '@/api/records'
import { PaymentMethodId } from '@/app/constants/codes'
import { actionTypes } from '@/state/actionTypes'
import { requestFamily } from '@/state/request'
import { needed, UNDER_WAY, unknownType } from '../shared/payments'

type Order = BaseRequest & PlanOrder
type Bought = PlanTransaction & { webLink?: string }

/** A listing plan: every method but PayMe is paid through PayPal. */
export const createPaymentPurchasePlan = requestFamily(
  'acts',
  'CREATE_PAYMENT_PURCHASE_PLAN',
  (order: Order, { typePayment }: { typePayment: PaymentMethodId | '' }): Promise<Reply<Bought>> => {
    if (!typePayment) return unknownType()
    return typePayment === PaymentMethodId.PAYME
      ? apiClient.createPaymePaymentPurchasePlan(order)
      : apiClient.createPaypalPaymentPurchasePlan(order)
  },
  {
    adds: ['token'],
    unanswered: 'service_not_available',
    shape: (plan, { request: { course_type_id }, typePayment }) => ({
      ...needed(plan),
      course_type_id,
      ...(typePayment === PaymentMethodId.PAYME && { links: plan.webLink }),
    }),
  },
)
/** Makes a plan the current one, on which the course creation works. */
export const mergeNewData = (plan: PlanTransaction) => createPaymentPurchasePlan.success(plan)
/** Starts over: with a plan that names its course type, or with none. */
export const createPaymentPurchasePlanInit = (request?: PlanTransaction) => ({
  type: actionTypes.CREATE_PAYMENT_PURCHASE_PLAN.INIT,
  request,
})

export const setCreateCourseFreeInfo = requestFamily(
  'acts',
  'SET_CREATE_COURSE_FREE_INFO',
  apiClient.setCreateCourseFreeInfo,
  { shape: needed },
)

export const getListTeacherPurchasePlan = requestFamily(
  'reads',
  'GET_LIST_TEACHER_PURCHASE_PLAN',
  apiClient.getListTeacherPurchasePlan,
)
export const updateListTeacherPurchasePlan = (response: PlanTransaction[]) => ({
  type: actionTypes.GET_LIST_TEACHER_PURCHASE_PLAN.UPDATE,
  response,
})
/** The plans bought and not yet used. */
export const getStatusPurchasePlanDetail = requestFamily(
  'reads',
  'GET_STATUS_PURCHASE_PLAN_DETAIL',
  apiClient.getStatusPurchasePlanDetail,
)

/** Tells the server how a payment in the wallet app ended. The marker of the link says what was paid for. */
export const updatePaymentStatus = requestFamily(
  'queued',
  'UPDATE_PAYMENT_STATUS',
  async (request: { params: string }, { type_action }: { type_action: PaymentReturn }) =>
    apiClient.updatePaymentStatus(request, type_action),
  { unanswered: UNDER_WAY },
)
export const getSchemesUrlPayMe = requestFamily('reads', 'GET_SCHEMES_URL_PAY_ME', apiClient.getSchemesUrlPayMe)
