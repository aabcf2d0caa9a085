import { apiClient } from '@/api/client'
import { requestFamily, wholeReply } from '@/state/request'

/**
 * What a teacher still has to bring before the first course: a payout account, a proof of identity. What the reply doesn't
 * name isn't there yet.
 */
export const checkExistPaymentMethod = requestFamily(
  'reads',
  'CHECK_EXIST_PAYMENT_METHOD',
  apiClient.checkExistPaymentMethod,
  { shape: brought => brought || {} },
)
export const updateBankInfo = requestFamily('acts', 'UPDATE_BANK_INFO', apiClient.updateBankInfo, { shape: wholeReply })
/** The first CV. All later ones are saved by `addAndEditCv`. */
export const updateCv = requestFamily('acts', 'UPDATE_CV', apiClient.updateCv, {
  shape: wholeReply,
  unanswered: 'resume_unanswered',
})
export const createCourse = requestFamily('acts', 'CREATE_COURSE', apiClient.createCourse, { shape: wholeReply })
