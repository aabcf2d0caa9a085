import type { PastGiftRedemption } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { useRole } from '@/state/roles'
import { useSlice } from '@/state/useSlice'
import { getFreeClassListHistory, getFreeGiftListHistory } from '@/tasks/money'
import { useList } from '../shared/useList'
import { RewardTabs } from './RewardTabs'

/** What a student's stamps have bought. */
export function RedeemHistoryScreen() {
  const t = useStrings()
  const { type } = useRole()
  const navigation = useNavigation()
  const classes = useList(getFreeClassListHistory, { type }, useSlice('getFreeClassListHistory').result)
  const gifts = useList(getFreeGiftListHistory, { type }, useSlice('getFreeGiftListHistory').result)

  const cell = (redemption: PastGiftRedemption) => ({
    gift: redemption.Freegift,
    images: redemption.Freegift?.FreegiftImage,
    button: {
      ...(redemption.FreegiftRedeem?.enabled
        ? { text: t.redeemed, color: COLORS.GREY_DANK }
        : { text: t.redeem_details, color: COLORS.ORANGE }),
      onPress: () => navigation.navigate(SCREENS.GiftDetailsStudent, { params: redemption, gift_id: undefined }),
    },
  })
  return <RewardTabs title={t.redeem_history} classes={classes} gifts={{ ...gifts, cell }} />
}
