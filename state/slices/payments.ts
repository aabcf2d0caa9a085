import type { PaymentReturn } from '@/api/codes'
import type { Reply } from '@/api/endpoint'
import type {
  AccountReadiness,
  BankOption,
  EnrolPaymentReply,
  EnrolTransaction,
  HeldIncomeProcessing,
  HeldPaymentMethodSetting,
  HeldStatement,
  HeldStatementDetail,
  Numeric,
  PlanTransaction,
  PurchasedPlanSlot,
} from '@/api/records'
import { actionTypes } from '../actionTypes'
import { requestSlice } from '../slice'

type FailedReport = { response: string; type_action: PaymentReturn }
const reportFailed = ({ response: cause, type_action }: FailedReport) => ({ loading: false, cause, type_action })

/** Checkout of both roles, payout, income and histories. */
export const payments = {
  createPaymentEnrolClass: requestSlice(
    { paymentEnrolClassResponse: '' as EnrolPaymentReply | '' },
    { CREATE_PAYMENT_ENROL_CLASS: 'paymentEnrolClassResponse' },
    { owner: 'student', atRequest: 'emptied' },
  ),
  createPaymentPurchasePlan: requestSlice(
    { paymentPurchasePlanResponse: '' as PlanTransaction | '' },
    { CREATE_PAYMENT_PURCHASE_PLAN: 'paymentPurchasePlanResponse' },
    {
      owner: 'teacher',
      atRequest: 'emptied',
      also: {
        [actionTypes.CREATE_PAYMENT_PURCHASE_PLAN.INIT]: ({ request }: { request?: PlanTransaction }) => ({
          loading: false,
          cause: '',
          paymentPurchasePlanResponse: request?.course_type_id ? request : ('' as const),
        }),
      },
    },
  ),
  setCreateCourseFreeInfo: requestSlice(
    { result: '' as PlanTransaction | '' },
    { SET_CREATE_COURSE_FREE_INFO: 'result' },
    { owner: 'teacher' },
  ),
  getListTeacherPurchasePlan: requestSlice(
    { teacherPurchasePlan: [] as PlanTransaction[] },
    { GET_LIST_TEACHER_PURCHASE_PLAN: 'teacherPurchasePlan' },
    {
      owner: 'teacher',
      also: {
        [actionTypes.GET_LIST_TEACHER_PURCHASE_PLAN.UPDATE]: ({ response }: { response: PlanTransaction[] }) => ({
          teacherPurchasePlan: response,
        }),
      },
    },
  ),
  getStatusPurchasePlanDetail: requestSlice(
    { purchasePlanDetails: [] as PurchasedPlanSlot[] },
    { GET_STATUS_PURCHASE_PLAN_DETAIL: 'purchasePlanDetails' },
    { owner: 'teacher' },
  ),
  updatePaymentStatus: requestSlice(
    { result: '' as PlanTransaction | '', type_action: '' as PaymentReturn | '' },
    {
      UPDATE_PAYMENT_STATUS: (result: PlanTransaction, { type_action }: { type_action: PaymentReturn }) => ({
        result,
        type_action,
      }),
    },
    {
      owner: 'both',
      also: { [actionTypes.UPDATE_PAYMENT_STATUS.FAILURE]: reportFailed },
    },
  ),
  getPaymeStatus: requestSlice({ result: '' as unknown }, { GET_PAYME_STATUS: 'result' }, { owner: 'student' }),
  updateStripePaymentStatus: requestSlice(
    { result: '' as Reply | '' },
    { UPDATE_STRIPE_PAYMENT_STATUS: 'result' },
    { owner: 'both' },
  ),
  getSchemesUrlPayMe: requestSlice(
    { schemes: '' as unknown },
    { GET_SCHEMES_URL_PAY_ME: 'schemes' },
    { owner: 'phone' },
  ),
  sendChatBeforeEnrolPrivateClass: requestSlice({}, { SEND_CHAT_BEFORE_ENROL_PRIVATE_CLASS: null }, { owner: 'both' }),
  getListTransactionHistoryEnrolCourseSuccess: requestSlice(
    { enrolCoursesSuccess: [] as EnrolTransaction[] },
    { GET_LIST_TRANSACTION_HISTORY_ENROL_COURSE_SUCCESS: 'enrolCoursesSuccess' },
    { owner: 'student' },
  ),
  getListTransactionHistoryEnrolCourseFail: requestSlice(
    { enrolCoursesFail: [] as EnrolTransaction[] },
    { GET_LIST_TRANSACTION_HISTORY_ENROL_COURSE_FAIL: 'enrolCoursesFail' },
    { owner: 'student' },
  ),
  getListTransactionHistoryPurchasePlanSuccess: requestSlice(
    { purchasePlansSuccess: [] as PlanTransaction[] },
    { GET_LIST_TRANSACTION_HISTORY_PURCHASE_PLAN_SUCCESS: 'purchasePlansSuccess' },
    { owner: 'teacher' },
  ),
  getListTransactionHistoryPurchasePlanFail: requestSlice(
    { purchasePlansFail: [] as PlanTransaction[] },
    { GET_LIST_TRANSACTION_HISTORY_PURCHASE_PLAN_FAIL: 'purchasePlansFail' },
    { owner: 'teacher' },
  ),
  getPaymentMethod: requestSlice(
    {
      paymentMethod: [] as HeldPaymentMethodSetting['payment_method'],
      current_method: '' as HeldPaymentMethodSetting['current_method'],
      bank_information: '',
      bank_account: '',
      bank_id: '',
    },
    {
      GET_PAYMENT_METHOD: ({ payment_method: paymentMethod, ...setting }: HeldPaymentMethodSetting) => ({
        paymentMethod,
        ...setting,
      }),
    },
    { owner: 'both' },
  ),
  setPaymentSetting: requestSlice({ result: '' }, { SET_PAYMENT_SETTING: 'result' }, { owner: 'both' }),
  updateBankInfo: requestSlice({}, { UPDATE_BANK_INFO: null }, { owner: 'teacher' }),
  checkExistPaymentMethod: requestSlice(
    { result: '' as AccountReadiness | '' },
    { CHECK_EXIST_PAYMENT_METHOD: 'result' },
    { owner: 'both' },
  ),
  getListBank: requestSlice({ listBanks: [] as BankOption[] }, { GET_LIST_BANK: 'listBanks' }, { owner: 'phone' }),
  getWallet: requestSlice({ myWallet: 0 as Numeric }, { GET_WALLET: 'myWallet' }, { owner: 'student' }),
  getListStatement: requestSlice(
    { statements: [] as HeldStatement[] },
    { GET_LIST_STATEMENT: 'statements' },
    { owner: 'teacher' },
  ),
  getDetailStatement: requestSlice(
    { statementDetail: [] as HeldStatementDetail | [] },
    { GET_DETAIL_STATEMENT: 'statementDetail' },
    { owner: 'teacher', atRequest: 'emptied' },
  ),
  getIncomeProcessing: requestSlice(
    { incomeProcessing: '' as HeldIncomeProcessing | [] | '' },
    { GET_INCOME_PROCESSING: 'incomeProcessing' },
    { owner: 'teacher' },
  ),
  getPaymentHistory: requestSlice(
    { paymentHistories: [] as unknown[] },
    { GET_PAYMENT_HISTORY: 'paymentHistories' },
    { owner: 'teacher', atRequest: 'emptied' },
  ),
}
