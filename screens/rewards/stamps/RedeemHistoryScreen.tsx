import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { useRole } from '@/state/roles'
import { useSlice } from '@/state/useSlice'
import { getFreeClassListHistory, getFreeGiftListHistory } from '@/tasks/money'
import { awaited } from '../shared/awaited'
import { useLoad } from '../shared/useLoad'
import { FreeClassList } from './FreeClassList'
import { GiftGrid } from './GiftGrid'
import { RewardTabs } from './RewardTabs'

/** What a student's stamps have bought. */
export function RedeemHistoryScreen() {
  const t = useStrings()
  const { type } = useRole()
  const navigation = useNavigation()
  const { result: classes, loading } = useSlice('getFreeClassListHistory')
  const { result: gifts } = useSlice('getFreeGiftListHistory')

  const loadClasses = useLoad(getFreeClassListHistory, { type })
  const loadGifts = useLoad(getFreeGiftListHistory, { type })

  return (
    <RewardTabs
      title={t.redeem_history}
      classes={{ load: loadClasses, page: <FreeClassList rows={awaited(classes, loading)} reload={loadClasses} /> }}
      gifts={{
        load: loadGifts,
        page: (
          <GiftGrid
            rows={gifts}
            reload={loadGifts}
            cell={redemption => ({
              gift: redemption.Freegift,
              images: redemption.Freegift?.FreegiftImage,
              button: {
                ...(redemption.FreegiftRedeem?.enabled
                  ? { text: t.redeemed, color: COLORS.GREY_DANK }
                  : { text: t.redeem_details, color: COLORS.ORANGE }),
                onPress: () =>
                  navigation.navigate(SCREENS.GiftDetailsStudent, { params: redemption, gift_id: undefined }),
              },
            })}
          />
        ),
      }}
    />
  )
}
