import { forMembers, json, list } from '../endpoint'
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
  createPaymePaymentPurchasePlan: forMembers(
    json<PlanTransaction & { webLink: string }, PlanOrder>(
      'api/payment/payments/create_payme_payment_purchase_plan.json',
    ),
  ),
  createPaymePaymentEnrolClass: forMembers(
    json<PayMeLink, EnrolmentOrder>('api/payment/payments/create_payme_wallet_payment_enrol_class.json'),
  ),
  createPaypalPaymentPurchasePlan: forMembers(
    json<PlanTransaction, PlanOrder>('api/payment/payments/create_paypal_payment_purchase_plan.json'),
  ),
  createPaypalPaymentEnrolClass: forMembers(
    json<PayPalLink, EnrolmentOrder>('api/payment/payments/create_paypal_wallet_payment_enrol_class.json'),
  ),
  createStripePaymentEnrolClass: forMembers(
    json<object, EnrolmentOrder & Partial<CardPayment>>(
      'api/payment/payments/create_stripe_wallet_payment_enrol_class.json',
    ),
  ),
  setCreateCourseFreeInfo: forMembers(
    json<PlanTransaction, PlanOrder>('api/payment/payments/create_without_payment_purchase_plan.json'),
  ),
  getPaymentMethod: json<PaymentMethodSetting, { flag?: true; published?: boolean }>(
    'api/payment/payments/get_list_payment_method.json',
  ),
  getPaymeStatus: forMembers(
    json<unknown, { payment_receipt: string }>('api/payment/payments/reload_payme_wallet_payment_enrol_class.json'),
  ),
  removeClassLesson: forMembers(
    json<unknown, ClassKey & { paymentRequestId: string }>('api/payment/payments/remove_class_lesson.json'),
  ),
  setPaymentSetting: forMembers(json<unknown, PayoutAccount>('api/payment/payments/set_payment_setting.json')),
  updateStripePaymentStatus: json('api/payment/payments/update_stripe_payment_status.json'),
  getDetailStatement: forMembers(
    json<StatementDetail, { statement_id: string }>(
      'api/transaction/kelvora_paid_teacher_statements/get_detail_statement.json',
    ),
  ),
  getListStatement: forMembers(
    list<Statement[]>('api/transaction/kelvora_paid_teacher_statements/get_list_statement.json'),
  ),
  getIncomeProcessing: forMembers(
    json<IncomeProcessing | []>('api/transaction/kelvora_paid_teacher_transactions/get_detail_processing.json'),
  ),
  getPaymentHistory: forMembers(
    list<unknown[]>('api/transaction/kelvora_paid_teacher_transactions/get_payment_history.json'),
  ),
  getListCourseCanReview: forMembers(
    list<ReviewableClass[]>('api/transaction/student_course_payment_transactions/get_list_course_can_review.json'),
  ),
  getListTransactionHistoryEnrolCourse: forMembers(
    list<EnrolTransaction[], { status: PaymentOutcome }>(
      'api/transaction/student_course_payment_transactions/get_list_transaction_history_enrol_course.json',
    ),
  ),
  getStudentEnrolClass: forMembers(
    json<StudentEnrolment, CourseKey & Partial<ClassKey> & { student_id: string }>(
      'api/transaction/student_course_payment_transactions/get_student_enrol_class_info.json',
    ),
  ),
  getStudentEnrolClassLessionDetail: forMembers(
    json<LessonRoster, LessonKey & { lession_swap_id?: string }>(
      'api/transaction/student_course_payment_transactions/get_student_enrol_class_lession_detail.json',
    ),
  ),
  getTeacherClassDetail: forMembers(
    json<TeacherClassDetail, CourseKey & ClassKey & { course_type_id: string }>(
      'api/transaction/student_course_payment_transactions/get_teacher_class_detail.json',
    ),
  ),
  finishClass: forMembers(
    json<unknown, ClassKey>('api/transaction/student_course_payment_transactions/set_finish_class.json'),
  ),
  studentCancelClass: forMembers(
    json<unknown, ClassKey & Partial<LessonKey>>(
      'api/transaction/student_course_payment_transactions/student_cancel_class.json',
    ),
  ),
  getStatusPurchasePlanDetail: forMembers(
    list<PurchasedPlanSlot[]>(
      'api/transaction/teacher_purchase_plan_transactions/get_list_status_purchase_plan_detail.json',
    ),
  ),
  getListTeacherPurchasePlan: forMembers(
    list<PlanTransaction[], { status: PaymentOutcome }>(
      'api/transaction/teacher_purchase_plan_transactions/get_list_teacher_purchase_plan.json',
    ),
  ),
  getListTransactionHistoryPurchasePlan: forMembers(
    list<PlanTransaction[], { status: PaymentOutcome }>(
      'api/transaction/teacher_purchase_plan_transactions/get_list_transaction_history_purchase_plan.json',
    ),
  ),
}
