import { apiClient } from '@/api/client'
import type { HeldIncomeProcessing } from '@/api/records'
import { requestFamily } from '@/state/request'
import { unselected } from '../shared/rows'

const { getListTransactionHistoryEnrolCourse: enrolments, getListTransactionHistoryPurchasePlan: plans } = apiClient

/** `Success` and `Fail` name the list, of payments that went through or failed; the request's `status` chooses it. */
export const getListTransactionHistoryEnrolCourseSuccess = requestFamily(
  'reads',
  'GET_LIST_TRANSACTION_HISTORY_ENROL_COURSE_SUCCESS',
  enrolments,
)
export const getListTransactionHistoryEnrolCourseFail = requestFamily(
  'reads',
  'GET_LIST_TRANSACTION_HISTORY_ENROL_COURSE_FAIL',
  enrolments,
)
export const getListTransactionHistoryPurchasePlanSuccess = requestFamily(
  'reads',
  'GET_LIST_TRANSACTION_HISTORY_PURCHASE_PLAN_SUCCESS',
  plans,
)
export const getListTransactionHistoryPurchasePlanFail = requestFamily(
  'reads',
  'GET_LIST_TRANSACTION_HISTORY_PURCHASE_PLAN_FAIL',
  plans,
)
export const getPaymentHistory = requestFamily('reads', 'GET_PAYMENT_HISTORY', apiClient.getPaymentHistory)

export const getListStatement = requestFamily('reads', 'GET_LIST_STATEMENT', apiClient.getListStatement, {
  shape: unselected,
})
export const getDetailStatement = requestFamily('reads', 'GET_DETAIL_STATEMENT', apiClient.getDetailStatement, {
  shape: statement =>
    statement && {
      ...statement,
      kelvoraPaidTeacherStatementDetail: unselected(statement.kelvoraPaidTeacherStatementDetail),
    },
})
/** A list in place of the record says that no income is on its way. */
export const getIncomeProcessing = requestFamily('reads', 'GET_INCOME_PROCESSING', apiClient.getIncomeProcessing, {
  shape(income): HeldIncomeProcessing | [] {
    if (!income || Array.isArray(income)) return income
    const { kelvoraPaidTeacherProcessingDetail: lines } = income
    return { ...income, kelvoraPaidTeacherProcessingDetail: lines && unselected(lines) }
  },
})
