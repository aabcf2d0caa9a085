import { apiClient } from '@/api/client'
import type { HeldPaymentMethodSetting, PaymentMethodSetting } from '@/api/records'
import { requestFamily } from '@/state/request'
import { optionRows } from '../shared/rows'

const nothingOnOffer: HeldPaymentMethodSetting = {
  payment_method: [],
  current_method: '',
  bank_account: '',
  bank_information: '',
  bank_id: '',
}

const setting = {
  shape(setting: PaymentMethodSetting | undefined): HeldPaymentMethodSetting {
    if (!setting?.payment_method) return nothingOnOffer
    const { payment_method, current_method, bank_account, bank_information, bank_id } = setting
    return {
      // The checkout tells them apart by their places, so each stays.
      payment_method: payment_method.map(method => ({
        ...method,
        value: method.id,
        label: method.name,
        isClick: false,
        showError: false,
        error: '',
      })),
      current_method: current_method || '',
      bank_account: bank_account || '',
      bank_information: bank_information || '',
      bank_id: bank_id || '',
    }
  },
}
/** What can be paid with, for both roles. */
export const getPaymentMethod = requestFamily('reads', 'GET_PAYMENT_METHOD', apiClient.getPaymentMethod, setting)
/** Where a teacher's income goes, and where it could. */
export const getPayoutSetting = requestFamily('reads', 'GET_PAYOUT_SETTING', apiClient.getPayoutSetting, setting)
export const setPaymentSetting = requestFamily('acts', 'SET_PAYMENT_SETTING', apiClient.setPaymentSetting, {
  shape: (_params, _sent, { message }) => message ?? '',
  unanswered: 'save_unanswered',
})
export const getListBank = requestFamily('reads', 'GET_LIST_BANK', apiClient.getListBank, {
  isSteady: true,
  shape: banks => optionRows(banks, { value: 'id', label: 'name', mark: 'isSelect' }),
})
