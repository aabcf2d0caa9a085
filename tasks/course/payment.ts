import { apiClient } from '@/api/client'
import type { BaseRequest, Reply } from '@/api/endpoint'
import type { CardPayment, EnrolmentOrder, EnrolPaymentReply, PayMeLink, PayPalLink } from '@/api/records'
import { PRIVATE_COURSE, type EnrolPaymentType } from '@/app/constants/codes'
import { amountOf } from '@/app/constants/utils'
import { requestFamily, wholeReply } from '@/state/request'
import { needed, PAYMENT_UNANSWERED, UNDER_WAY, unknownType } from '../shared/payments'

type Order = BaseRequest & EnrolmentOrder & Partial<CardPayment>
type Paid = Partial<PayMeLink & PayPalLink>
type Provider = {
  pay: (order: Order) => Promise<Reply<Paid>>
  /** Where the student goes on to pay. */
  handOff?: (paid: Paid) => Partial<EnrolPaymentReply>
}
const providers: Record<EnrolPaymentType | '', Provider> = {
  PAYME: {
    pay: apiClient.createPaymePaymentEnrolClass,
    handOff: ({ webLink, paymentRequestId }) => ({ links: webLink, payment_receipt: paymentRequestId }),
  },
  PAYPAL: { pay: apiClient.createPaypalPaymentEnrolClass, handOff: ({ id }) => ({ payment_receipt: id }) },
  STRIPE: { pay: apiClient.createStripePaymentEnrolClass },
  '': { pay: unknownType },
}

type Checkout = {
  typePayment: keyof typeof providers
  /** The student's credits pay the whole price. */
  isUseWallet: boolean
  approve_method: string
}

/** Credits and cards are charged with the order; the other providers ask the student first. */
const isCharged = ({ typePayment, isUseWallet }: Checkout) => isUseWallet || !providers[typePayment].handOff

const agreedLesson = ({ course_class_id, student_id, start_time, end_time, teacher_id }: Order) => ({
  course_class_id,
  student_id,
  start_time,
  end_time,
  teacher_id,
})

export const createPaymentEnrolClass = requestFamily(
  'acts',
  'CREATE_PAYMENT_ENROL_CLASS',
  (order: Order, { typePayment }: Checkout) => providers[typePayment].pay(order),
  {
    adds: ['token', 'type'],
    shape(paid, sent): EnrolPaymentReply {
      const { request, typePayment, isUseWallet, approve_method } = sent
      const { course_type_id } = request
      return {
        ...paid,
        course_type_id,
        ...(course_type_id === PRIVATE_COURSE && agreedLesson(request)),
        approve_method,
        isUseWallet,
        ...(!isCharged(sent) && providers[typePayment].handOff?.(needed(paid))),
      }
    },
    // An order that is still to be paid can safely be repeated.
    unanswered: sent => (isCharged(sent) ? PAYMENT_UNANSWERED : 'service_not_available'),
  },
)

/** Whether the wallet app has paid, which a success says without any content. */
export const getPaymeStatus = requestFamily('reads', 'GET_PAYME_STATUS', apiClient.getPaymeStatus, {
  shape: wholeReply,
  unanswered: UNDER_WAY,
})
export const updateStripePaymentStatus = requestFamily(
  'queued',
  'UPDATE_STRIPE_PAYMENT_STATUS',
  apiClient.updateStripePaymentStatus,
  { shape: wholeReply },
)
/** Tells the tutor that the student is paying for the lesson they agreed on. */
export const sendChatBeforeEnrolPrivateClass = requestFamily(
  'acts',
  'SEND_CHAT_BEFORE_ENROL_PRIVATE_CLASS',
  apiClient.sendChatBeforeEnrolPrivateClass,
)
export const getWallet = requestFamily('reads', 'GET_WALLET', apiClient.getWallet, {
  shape: amountOf,
})
