import type { PastGiftRedemption } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useSlice } from '@/state/useSlice'
import { getFreeClassListHistory, getFreeGiftListHistory } from '@/tasks'
import { FreeClassList } from './FreeClassList'
import { GiftGrid } from './GiftGrid'
import { RewardTabs } from './RewardTabs'

/** What a student's stamps have bought. */
export function RedeemHistoryScreen() {
  const t = useStrings()
  return <RewardTabs title={t.redeem_history} classes={<Classes />} gifts={<Gifts />} />
}

function Classes() {
  const { idStudent } = useSlice('auth')
  const held = useSlice('getFreeClassListHistory').result
  return <FreeClassList from={useAnswer(getFreeClassListHistory, idStudent && {}, { held })} />
}

function Gifts() {
  const t = useStrings()
  const navigation = useNavigation()
  const { idStudent } = useSlice('auth')
  const held = useSlice('getFreeGiftListHistory').result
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
  return <GiftGrid from={useAnswer(getFreeGiftListHistory, idStudent && {}, { held })} cell={cell} />
}
