import { forMembers, json, list } from '../endpoint'
import type { FreeGift, FreeGiftDetail, GiftKey, GiftOrder, GiftRedemption, PastGiftRedemption } from '../records'

export const rewards = {
  getFreeGiftRedeem: forMembers(json<GiftRedemption, GiftOrder>('api/freegift/freegifts/apply_redeem.json.json')),
  getFreeGiftDetail: json<FreeGiftDetail, GiftKey>('api/freegift/freegifts/get_freegift.json'),
  getFreeGiftList: list<FreeGift[]>('api/freegift/freegifts/get_list.json'),
  getFreeGiftListHistory: forMembers(list<PastGiftRedemption[]>('api/freegift/freegifts/redeem_history.json')),
}
