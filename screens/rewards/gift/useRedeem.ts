import type { FreeGiftDetail, GiftOrder } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { showDialog } from '@/app/platform/dialog'
import { timeNow } from '@/app/rules/moments'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import type { Answered } from '@/screens/shared/page/useAnswer'
import { useWhileInFront } from '@/screens/shared/page/useWhileInFront'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { getFreeGiftRedeem } from '@/tasks'
import { giftOffer } from './giftOffer'

/** Redeems a gift for a student who is sure of it, and leads to the coupon. */
export function useRedeem(gift: Answered<FreeGiftDetail>) {
  const t = useStrings()
  const navigation = useNavigation()
  const whileInFront = useWhileInFront()
  // A redemption goes on when its page has been left; the next page on a gift waits for it too.
  const { loading: isUnderWay } = useSlice('getFreeGiftRedeem')
  const [send] = useRequest(getFreeGiftRedeem, {
    success: redemption => redemption && navigation.push(SCREENS.RedeemSuccessStudent, { params: redemption }),
    failure: showAlert,
  })

  /** What the page offers may have been redeemed meanwhile, or cost more; then the page shows so, and nothing is sent. */
  async function redeem(order: GiftOrder, stamps: number) {
    const newest = await gift.need('anew')
    if (newest && !newest.has_coupon && giftOffer(newest, order.freegift_qty, timeNow()).stamps === stamps) send(order)
  }
  return {
    ask: (order: GiftOrder, stamps: number) =>
      showDialog(t.redeem_confirmation, '', [
        { text: t.cancel },
        { text: t.ok, onPress: whileInFront(() => void redeem(order, stamps)) },
      ]),
    isBusy: isUnderWay || gift.loading,
  }
}
