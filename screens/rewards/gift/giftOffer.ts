import dayjs from 'dayjs'
import type { FreeGiftDetail, Numeric } from '@/api/records'
import { checkNull } from '@/app/constants/utils'

const count = (figure?: Numeric) => Math.max(0, Math.floor(Number(figure)) || 0)
const DAY = 86400000

type Offered = { Freegift: Partial<FreeGiftDetail['Freegift']>; memeber_remain_stamp: Numeric }

/** How many of a gift a student can take, and what they come to. */
export function giftOffer({ Freegift: gift, memeber_remain_stamp }: Offered, wished: number, now: string) {
  const most = Math.max(1, count(gift.redeem_person_qty))
  const quantity = Math.min(wished, most)
  const stamps = count(gift.stamp_required_qty) * quantity
  const due = dayjs(gift.redemption_due_date || null)
  return {
    most,
    quantity,
    stamps,
    /** Where nobody says how many stamps there are, the server does when it is asked for the gift. */
    isAffordable: checkNull(memeber_remain_stamp) || count(memeber_remain_stamp) >= stamps,
    left: count(Number(gift.redeem_quota_qty) - Number(gift.redeem_total_qty)),
    /** Nothing where no day is set. */
    days: due.isValid() ? Math.max(0, Math.floor((+due - +dayjs(now)) / DAY)) : undefined,
  }
}
export type GiftOffer = ReturnType<typeof giftOffer>
