import { apiClient } from '@/api/client'
import { requestFamily, wholeReply } from '@/state/request'
import { PAYMENT_UNANSWERED } from '../shared/payments'

/** A place in a class, paid for with stamps. */
export const exChangeStamp = requestFamily('acts', 'EXCHANGE_STAMP', apiClient.exChageStamp, {
  shape: wholeReply,
  unanswered: PAYMENT_UNANSWERED,
})
export const getMyStamp = requestFamily('reads', 'GET_MY_STAMP', apiClient.getMyStamp)
export const getFreeClassListHistory = requestFamily(
  'reads',
  'GET_FREE_CLASS_LIST_HISTORY',
  apiClient.getFreeClassListHistory,
)

export const getFreeGiftList = requestFamily('reads', 'GET_FREE_GIFT_LIST', apiClient.getFreeGiftList)
export const getFreeGiftDetail = requestFamily('reads', 'GET_FREE_GIFT_DETAIL', apiClient.getFreeGiftDetail)
export const getFreeGiftRedeem = requestFamily('acts', 'GET_FREE_GIFT_REDEEM', apiClient.getFreeGiftRedeem)
export const getFreeGiftListHistory = requestFamily(
  'reads',
  'GET_FREE_GIFT_LIST_HISTORY',
  apiClient.getFreeGiftListHistory,
)
