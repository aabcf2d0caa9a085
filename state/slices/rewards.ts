import type { Reply } from '@/api/endpoint'
import type { FreeClass, FreeGift, FreeGiftDetail, GiftRedemption, MyStamp, PastGiftRedemption } from '@/api/records'
import { requestSlice } from '../slice'

/** Stamps, and what they buy. */
export const rewards = {
  getFreeGiftList: requestSlice(
    { result: '' as FreeGift[] | '' },
    { GET_FREE_GIFT_LIST: 'result' },
    { owner: 'student' },
  ),
  getFreeGiftDetail: requestSlice(
    { result: '' as FreeGiftDetail | '' },
    { GET_FREE_GIFT_DETAIL: 'result' },
    { owner: 'student' },
  ),
  getFreeGiftRedeem: requestSlice(
    { result: '' as GiftRedemption | '' },
    { GET_FREE_GIFT_REDEEM: 'result' },
    { owner: 'student' },
  ),
  getFreeGiftListHistory: requestSlice(
    { result: '' as PastGiftRedemption[] | '' },
    { GET_FREE_GIFT_LIST_HISTORY: 'result' },
    { owner: 'student' },
  ),
  getFreeClassListHistory: requestSlice(
    { result: [] as FreeClass[] },
    { GET_FREE_CLASS_LIST_HISTORY: 'result' },
    { owner: 'student' },
  ),
  exChangeStamp: requestSlice({ result: '' as Reply | '' }, { EXCHANGE_STAMP: 'result' }, { owner: 'student' }),
  getMyStamp: requestSlice({ myStamps: [] as MyStamp | [] }, { GET_MY_STAMP: 'myStamps' }, { owner: 'student' }),
}
