import { json, list } from '../endpoint'
import type { FreeGift, FreeGiftDetail, GiftKey, GiftOrder, GiftRedemption, PastGiftRedemption } from '../records'

export const rewards = {
  getFreeGiftRedeem: json<GiftRedemption, GiftOrder>('api/freegift/freegifts/apply_redeem.json.json', 'token', 'type'),
  getFreeGiftDetail: json<FreeGiftDetail, GiftKey>('api/freegift/freegifts/get_freegift.json', 'token', 'type'),
  getFreeGiftList: list<FreeGift[]>('api/freegift/freegifts/get_list.json', 'token', 'type'),
  getFreeGiftListHistory: list<PastGiftRedemption[]>('api/freegift/freegifts/redeem_history.json', 'token', 'type'),
}
