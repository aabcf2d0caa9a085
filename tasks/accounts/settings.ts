import { apiClient } from '@/api/client'
import { SCREENS } from '@/app/navigation/routeNames'
import { NavigationService } from '@/app/navigation/service'
import { requestFamily, wholeReply } from '@/state/request'
import { onEvery } from '@/state/tasks'
import { tellFailures } from '../tellFailures'

export const updatePassword = requestFamily('UPDATE_PASSWORD', apiClient.updatePassword, { shape: wholeReply })
export const forgetPassword = requestFamily('FORGET_PASSWORD', apiClient.forgetPassword)
/** The student's interests. */
export const updateFavour = requestFamily('UPDATE_FAVOUR', apiClient.updateFavour, { shape: wholeReply })
export const getInterest = requestFamily('GET_INTEREST', apiClient.getInterest)
export const setDefaultLanguage = requestFamily('SET_DEFAULT_LANGUAGE', apiClient.setDefaultLanguage)
export const getTermConditions = requestFamily('GET_TERM_CONDITIONS', apiClient.getTermConditions)
export const getVersion = requestFamily('GET_VERSION', apiClient.getVersion)
export const setDeviceInfo = requestFamily('SET_DEVICE_INFO', apiClient.setDeviceInfo)

/** A student tells the marketplace of a class. */
export const submitForm = requestFamily('SUBMIT_FORM', apiClient.submitForm, { shape: wholeReply })

export const settingTasks = [
  updatePassword.task,
  forgetPassword.task,
  updateFavour.task,
  getInterest.task,
  setDefaultLanguage.task,
  getTermConditions.task,
  getVersion.task,
  setDeviceInfo.task,
  submitForm.task,
  onEvery(submitForm.types.SUCCESS, () => NavigationService.navigate(SCREENS.SubmitFormSuccess), submitForm.fail),
  tellFailures(submitForm),
]
