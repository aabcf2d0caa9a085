import { apiClient } from '@/api/client'
import { requestFamily, wholeReply } from '@/state/request'

export const updatePassword = requestFamily('acts', 'UPDATE_PASSWORD', apiClient.updatePassword, {
  isAside: true,
  shape: wholeReply,
  unanswered: 'password_unanswered',
})
export const forgetPassword = requestFamily('acts', 'FORGET_PASSWORD', apiClient.forgetPassword, {
  isAside: true,
  isForStrangers: true,
  unanswered: 'reset_unanswered',
})
/** The student's interests. */
export const updateFavour = requestFamily('acts', 'UPDATE_FAVOUR', apiClient.updateFavour, {
  shape: wholeReply,
  unanswered: 'save_unanswered',
})
/** A student who has never chosen anything may have no record of it. */
export const getInterest = requestFamily('reads', 'GET_INTEREST', apiClient.getInterest, {
  shape: stored => ({ Member: { category_interest: '', district_interest: '', ...stored?.Member } }),
})
export const setDefaultLanguage = requestFamily('queued', 'SET_DEFAULT_LANGUAGE', apiClient.setDefaultLanguage)
export const getTermConditions = requestFamily('reads', 'GET_TERM_CONDITIONS', apiClient.getTermConditions, {
  isSteady: true,
})
export const getVersion = requestFamily('reads', 'GET_VERSION', apiClient.getVersion)
export const setDeviceInfo = requestFamily('queued', 'SET_DEVICE_INFO', apiClient.setDeviceInfo)

/** A student tells the marketplace of a class. */
export const submitForm = requestFamily('acts', 'SUBMIT_FORM', apiClient.submitForm, {
  isAside: true,
  shape: wholeReply,
  unanswered: 'request_unanswered',
})
