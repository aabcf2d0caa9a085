import type { PaymentMethodId, PaymentOutcome } from '@/app/constants/codes'
import type { CheckOption, ChipOption, CourseType, Numeric, Selectable } from './shared'

export type { PaymentMethodId, PaymentOutcome }
/** Only the card's row has a `public_key`. */
export type PaymentMethod = { id: PaymentMethodId; name: string; path: string; public_key?: string }
export type PaymentMethodOption = ChipOption<PaymentMethod, PaymentMethodId> & { showError: boolean; error: string }

/** What can be paid with, and where the teacher's income goes. */
export type PaymentMethodSetting<Method = PaymentMethod> = {
  payment_method: Method[]
  current_method: PaymentMethodId | ''
  bank_account: string
  bank_information: string
  bank_id: string
}
export type HeldPaymentMethodSetting = PaymentMethodSetting<PaymentMethodOption>
export type PayoutAccount = {
  payment_id: PaymentMethodId | ''
  bank_account: string
  bank_information: string
  bank_id: string
}
export type AccountReadiness = { is_exist_payment_method?: boolean; is_exist_br_image?: boolean }
export type Bank = { id: string; name: string }
export type BankOption = CheckOption<Bank>
/** The student's credits, each worth a Hong Kong dollar. */
export type Wallet = Numeric

/** For a private course the proposal's times and members, for another person the `_related` details. */
export type EnrolmentOrder = {
  course_class_id: string
  class_lession_id: string
  course_type_id: CourseType
  first_name_related: string
  last_name_related: string
  phone_related: string
  wallet: Numeric
  start_time: string
  end_time: string
  student_id?: string
  teacher_id?: string
}
/** The card form's result. The request's `type` is then the card's, not the role. */
export type CardPayment = { tokenId: string; paymentMethodId: string; public_key?: string }

export type PayMeLink = { webLink: string; paymentRequestId: string }
export type PayPalLink = { id: string; links: string }
/** An enrolment payment as held; when the wallet pays it all, nothing is handed to a provider. */
export type EnrolPaymentReply = Partial<PayMeLink & PayPalLink> & {
  payment_receipt?: string
  course_type_id: CourseType
  isUseWallet: boolean
  approve_method: string
} & Partial<Record<'course_class_id' | 'student_id' | 'teacher_id' | 'start_time' | 'end_time', string>>

/** A listing slot for one course. Once paid for it has a `payment_receipt`; before that, `links` leads to the payment. */
export type PlanTransaction = {
  teacher_purchase_plan_transaction_id: Numeric
  course_type_id: CourseType
  course_type_name?: string
  max_lession_can_open_each_class?: number
  date?: string
  price?: Numeric
  links?: string
  payment_receipt?: string
  isFromPuchasePlan?: boolean
}
/** A slot bought and not yet used. */
export type PurchasedPlanSlot = {
  teacher_purchase_plan_transaction_id: Numeric
  course_type_id: CourseType
  max_lession_can_open_each_class: number
  expiry: string
}
export type PlanOrder = { course_type_id: CourseType; table_price_regular_course_id: Numeric }

export type EnrolTransaction = {
  course_title: string
  code: string
  payment_method: string
  date?: string
  price?: Numeric
}
/** A cancelled enrolment and what went back to each source. */
export type Refund = {
  course_title: string
  class_code: string
  action_time: string
  price: string
} & Record<'payme' | 'paypal' | 'stripe' | 'wallet', Numeric>

export type Statement = { id: string; date: string; net_income: Numeric }
export type HeldStatement = Selectable<Statement>
export type IncomeLine = {
  created: string
  course_title: string
  money: Numeric
  student_info: { name: string; price: Numeric }[]
}
type StatementFigure =
  'tuition_fee' | 'commission_charge' | 'total_income' | 'bonus' | 'refund' | 'calculation_charge' | 'net_income'
export type StatementDetail<Line = IncomeLine> = {
  kelvoraPaidTeacherStatement: { statement_code: string } & Record<StatementFigure, Numeric>
  kelvoraPaidTeacherStatementDetail?: Line[]
}
type ProcessingFigure = 'estimated_income' | 'total_course_fee' | 'commission_charge' | 'net_income'
export type IncomeProcessing<Line = IncomeLine> = {
  kelvoraPaidTeacherProcessing: Record<ProcessingFigure, Numeric>
  kelvoraPaidTeacherProcessingDetail?: Line[]
}
export type HeldStatementDetail = StatementDetail<Selectable<IncomeLine>>
export type HeldIncomeProcessing = IncomeProcessing<Selectable<IncomeLine>>
