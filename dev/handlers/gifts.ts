import { randomBytes } from 'node:crypto'
import { IMAGE_4_3 } from '@/app/constants/codes'
import type { Gift, Redemption } from '../market/types'
import { momentText, text } from '../market/values'
import { byId, nextId, type World } from '../market/world'
import { refuse, type Context, type Handlers } from './handler'

const texts = {
  stamps: text('You do not have enough stamps.', '印花不足。'),
  gone: text('This gift is no longer available.', '此禮品已換罄。'),
  fewer: text('There are not that many left.', '此禮品存量不足。'),
  quantity: text('One person cannot redeem that many.', '已超出每人可換領數量。'),
}

const redemptionsOf = ({ world, student }: Context) =>
  world.redemptions.filter(({ studentId }) => studentId === student.id).toReversed()
const taken = (gift: Gift, { redemptions }: World) =>
  redemptions.filter(({ giftId }) => giftId === gift.id).reduce((sum, { quantity }) => sum + quantity, 0)
const left = (gift: Gift, world: World) => (gift.due > new Date() ? gift.quota - taken(gift, world) : 0)

const named = ({ id, name, description }: Gift, { say }: Context) => ({
  id,
  gift_name: say(name),
  description: say(description),
})
const pictures = ({ picture }: Gift) => [{ image_type_id: IMAGE_4_3, path: picture, width: 1200, height: 900 }]

function coupon({ coupon: code, quantity, placeId, giftId }: Redemption, { world, say }: Context) {
  const places = world.stores.flatMap(store => store.places)
  return {
    FreegiftRedeem: {
      coupon: code,
      freegift_qty: quantity,
      stamp_required_qty: quantity * byId(world.gifts, giftId).stamps,
    },
    FreegiftRedeemLoca: { FreegiftStoreLoca: { address: say(byId(places, placeId).address) } },
  }
}

export const gifts: Handlers = {
  getFreeGiftList: (_, context) =>
    context.world.gifts.map(gift => ({
      Freegift: named(gift, context),
      FreegiftImage: pictures(gift),
      remain_redeem: left(gift, context.world) > 0,
    })),
  /** Opened from the list, a gift shows the student's unused coupon for it, if there is one. */
  getFreeGiftDetail({ freegift_id: giftId, freegift_redeem_id: redemptionId }, context) {
    const { world, student, say } = context
    const gift = byId(world.gifts, giftId)
    const store = byId(world.stores, gift.storeId)
    const redemption = redemptionsOf(context).find(row =>
      redemptionId ? row.id === redemptionId : row.giftId === giftId && !row.used,
    )
    const detail = {
      Freegift: {
        ...named(gift, context),
        store_id: store.id,
        stamp_required_qty: gift.stamps,
        redemption_due_date: momentText(gift.due),
        redeem_person_qty: gift.perPerson,
        redeem_quota_qty: gift.quota,
        redeem_total_qty: taken(gift, world),
      },
      FreegiftImage: pictures(gift),
      FreegiftStore: { name: say(store.name) },
      memeber_remain_stamp: student.stamps,
    }
    if (!redemption) {
      const places = store.places.map(({ id, address }) => ({ value: id, label: say(address) }))
      return { ...detail, has_coupon: false, FreegiftRedeemLoca: places }
    }
    const { FreegiftRedeem, FreegiftRedeemLoca } = coupon(redemption, context)
    return {
      ...detail,
      has_coupon: true,
      FreegiftRedeem: { ...FreegiftRedeem, enabled: redemption.used, created_date: momentText(redemption.created) },
      FreegiftRedeemLoca,
    }
  },
  getFreeGiftRedeem(order, context) {
    const { world, student, say } = context
    const gift = byId(world.gifts, order.freegift_id)
    const quantity = Number(order.freegift_qty)
    if (!(quantity > 0 && quantity <= gift.perPerson)) refuse(say(texts.quantity))
    const rest = left(gift, world)
    if (quantity > rest) refuse(say(rest > 0 ? texts.fewer : texts.gone))
    if (quantity * gift.stamps > student.stamps) refuse(say(texts.stamps))
    student.stamps -= quantity * gift.stamps
    const redemption: Redemption = {
      id: nextId(world.redemptions),
      studentId: student.id,
      giftId: gift.id,
      placeId: order.freegift_redeem_loca_id,
      quantity,
      coupon: `KV-${randomBytes(2).toString('hex').toUpperCase()}-${order.freegift_redeem_loca_id}`,
      created: new Date(),
      used: false,
    }
    world.redemptions.push(redemption)
    return { Freegift: { gift_name: say(gift.name) }, ...coupon(redemption, context) }
  },
  getFreeGiftListHistory: (_, context) =>
    redemptionsOf(context).map(({ id, giftId, used }) => {
      const gift = byId(context.world.gifts, giftId)
      return {
        Freegift: { ...named(gift, context), FreegiftImage: pictures(gift) },
        FreegiftRedeem: { id, enabled: used },
      }
    }),
}
