import type { Reply } from '@/api/endpoint'
import type { FreeClass, FreeGift, FreeGiftDetail, GiftRedemption, MyStamp, PastGiftRedemption } from '@/api/records'
import { actionTypes } from '../actionTypes'
import { requestSlice } from '../slice'

/** Stamps, and what they buy. */
export const rewards = {
  getFreeGiftList: requestSlice(
    { result: '' as FreeGift[] | '' },
    { GET_FREE_GIFT_LIST: 'result' },
    { signOut: 'teacher' },
  ),
  getFreeGiftDetail: requestSlice(
    { result: '' as FreeGiftDetail | '' },
    { GET_FREE_GIFT_DETAIL: 'result' },
    {
      signOut: 'teacher',
      also: { [actionTypes.GET_FREE_GIFT_DETAIL.CLEAR]: () => ({ loading: false, result: '' as const }) },
    },
  ),
  getFreeGiftRedeem: requestSlice(
    { result: '' as GiftRedemption | '' },
    { GET_FREE_GIFT_REDEEM: 'result' },
    { signOut: 'teacher' },
  ),
  getFreeGiftListHistory: requestSlice(
    { result: '' as PastGiftRedemption[] | '' },
    { GET_FREE_GIFT_LIST_HISTORY: 'result' },
    { signOut: 'teacher' },
  ),
  getFreeClassListHistory: requestSlice(
    { result: [] as FreeClass[] },
    { GET_FREE_CLASS_LIST_HISTORY: 'result' },
    { signOut: 'teacher' },
  ),
  exChangeStamp: requestSlice({ result: '' as Reply | '' }, { EXCHANGE_STAMP: 'result' }, { signOut: 'student' }),
  getMyStamp: requestSlice({ myStamps: [] as MyStamp | [] }, { GET_MY_STAMP: 'myStamps' }, { signOut: 'student' }),
}
