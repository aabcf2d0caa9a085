import { json, list } from '../endpoint'
import type {
  Bank,
  CardPayment,
  ClassKey,
  CourseKey,
  EnrolTransaction,
  EnrolmentOrder,
  IncomeProcessing,
  LessonKey,
  LessonRoster,
  PayMeLink,
  PayPalLink,
  PaymentMethodSetting,
  PaymentOutcome,
  PayoutAccount,
  PlanOrder,
  PlanTransaction,
  PurchasedPlanSlot,
  ReviewableClass,
  Statement,
  StatementDetail,
  StudentEnrolment,
  TeacherClassDetail,
} from '../records'

export const payments = {
  getListBank: list<Bank[]>('api/payment/banks/get_list_bank.json'),
  getSchemesUrlPayMe: json('api/payment/payme_tests/get_payme_link.json'),
  createPaymePaymentPurchasePlan: json<PlanTransaction & { webLink: string }, PlanOrder>(
    'api/payment/payments/create_payme_payment_purchase_plan.json',
    'token',
  ),
  createPaymePaymentEnrolClass: json<PayMeLink, EnrolmentOrder>(
    'api/payment/payments/create_payme_wallet_payment_enrol_class.json',
    'token',
    'type',
  ),
  createPaypalPaymentPurchasePlan: json<PlanTransaction, PlanOrder>(
    'api/payment/payments/create_paypal_payment_purchase_plan.json',
    'token',
  ),
  createPaypalPaymentEnrolClass: json<PayPalLink, EnrolmentOrder>(
    'api/payment/payments/create_paypal_wallet_payment_enrol_class.json',
    'token',
    'type',
  ),
  createStripePaymentEnrolClass: json<object, EnrolmentOrder & Partial<CardPayment>>(
    'api/payment/payments/create_stripe_wallet_payment_enrol_class.json',
    'token',
    'type',
  ),
  setCreateCourseFreeInfo: json<PlanTransaction, PlanOrder>(
    'api/payment/payments/create_without_payment_purchase_plan.json',
    'token',
    'type',
  ),
  /** With a teacher's token the reply also says where that teacher's income goes. */
  getPayoutSetting: json<PaymentMethodSetting>('api/payment/payments/get_list_payment_method.json', 'token'),
  getPaymentMethod: json<PaymentMethodSetting, { flag?: true; published?: boolean }>(
    'api/payment/payments/get_list_payment_method.json',
  ),
  getPaymeStatus: json<unknown, { payment_receipt: string }>(
    'api/payment/payments/reload_payme_wallet_payment_enrol_class.json',
    'token',
    'type',
  ),
  removeClassLesson: json<unknown, ClassKey & { paymentRequestId: string }>(
    'api/payment/payments/remove_class_lesson.json',
    'token',
  ),
  setPaymentSetting: json<unknown, PayoutAccount>('api/payment/payments/set_payment_setting.json', 'token'),
  updateStripePaymentStatus: json('api/payment/payments/update_stripe_payment_status.json'),
  getDetailStatement: json<StatementDetail, { statement_id: string }>(
    'api/transaction/kelvora_paid_teacher_statements/get_detail_statement.json',
    'token',
  ),
  getListStatement: list<Statement[]>(
    'api/transaction/kelvora_paid_teacher_statements/get_list_statement.json',
    'token',
  ),
  getIncomeProcessing: json<IncomeProcessing | []>(
    'api/transaction/kelvora_paid_teacher_transactions/get_detail_processing.json',
    'token',
  ),
  getPaymentHistory: list<unknown[]>(
    'api/transaction/kelvora_paid_teacher_transactions/get_payment_history.json',
    'token',
  ),
  getListCourseCanReview: list<ReviewableClass[]>(
    'api/transaction/student_course_payment_transactions/get_list_course_can_review.json',
    'token',
  ),
  getListTransactionHistoryEnrolCourse: list<EnrolTransaction[], { status: PaymentOutcome }>(
    'api/transaction/student_course_payment_transactions/get_list_transaction_history_enrol_course.json',
    'token',
  ),
  getStudentEnrolClass: json<StudentEnrolment, CourseKey & Partial<ClassKey> & { student_id: string }>(
    'api/transaction/student_course_payment_transactions/get_student_enrol_class_info.json',
    'token',
  ),
  getStudentEnrolClassLessionDetail: json<LessonRoster, LessonKey & { lession_swap_id?: string }>(
    'api/transaction/student_course_payment_transactions/get_student_enrol_class_lession_detail.json',
    'token',
  ),
  getTeacherClassDetail: json<TeacherClassDetail, CourseKey & ClassKey & { course_type_id: string }>(
    'api/transaction/student_course_payment_transactions/get_teacher_class_detail.json',
    'token',
  ),
  finishClass: json<unknown, ClassKey>(
    'api/transaction/student_course_payment_transactions/set_finish_class.json',
    'token',
  ),
  studentCancelClass: json<unknown, ClassKey & Partial<LessonKey>>(
    'api/transaction/student_course_payment_transactions/student_cancel_class.json',
    'token',
  ),
  getStatusPurchasePlanDetail: list<PurchasedPlanSlot[]>(
    'api/transaction/teacher_purchase_plan_transactions/get_list_status_purchase_plan_detail.json',
    'token',
  ),
  getListTeacherPurchasePlan: list<PlanTransaction[], { status: PaymentOutcome }>(
    'api/transaction/teacher_purchase_plan_transactions/get_list_teacher_purchase_plan.json',
    'token',
  ),
  getListTransactionHistoryPurchasePlan: list<PlanTransaction[], { status: PaymentOutcome }>(
    'api/transaction/teacher_purchase_plan_transactions/get_list_transaction_history_purchase_plan.json',
    'token',
  ),
}
