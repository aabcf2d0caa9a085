import { Image, StyleSheet, View } from 'react-native'
import type { FreeGift, MyStamp } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_MY_STAMP_PROFILE_STUDENT } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { useRole } from '@/state/roles'
import { useOutcomes } from '@/state/useOutcomes'
import { useSlice } from '@/state/useSlice'
import { getMyStamp } from '@/tasks/accounts'
import { exChangeStamp, getFreeGiftList, getFreeGiftRedeem } from '@/tasks/money'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { useList } from '../shared/useList'
import { RewardTabs } from './RewardTabs'

const spending = [getFreeGiftRedeem.types.SUCCESS, exChangeStamp.types.SUCCESS]

/** How many stamps a student has, until when they count, and what they buy. */
export function StampsScreen() {
  const t = useStrings()
  const { type } = useRole()
  const navigation = useNavigation()
  const { myStamps, loading } = useSlice('getMyStamp')
  const page: Partial<MyStamp> = Array.isArray(myStamps) ? {} : (myStamps ?? {})
  const stamps = page.total_stamp || 0

  const classes = useList(getMyStamp, {}, page.detail ?? [])
  const gifts = useList(getFreeGiftList, { type }, useSlice('getFreeGiftList').result)
  useOutcomes(outcome => {
    if (!spending.includes(outcome.type)) return
    classes.reload()
    gifts.reload()
  })

  const cell = (gift: FreeGift) => ({
    gift: gift.Freegift,
    images: gift.FreegiftImage,
    button:
      Number(gift.remain_redeem) > 0
        ? {
            text: t.redeem_now,
            color: COLORS.ORANGE,
            onPress: () => navigation.navigate(SCREENS.GiftDetailsStudent, { params: gift, gift_id: undefined }),
          }
        : { text: t.out_of_stock, color: COLORS.GREY_DANK },
  })

  return (
    <RewardTabs
      title={t.mySTAMP}
      loading={loading}
      classes={{ ...classes, numberStamp: stamps }}
      gifts={{ ...gifts, cell }}
    >
      <View style={styles.head}>
        <View style={styles.count}>
          <Image source={IC_MY_STAMP_PROFILE_STUDENT} resizeMode="contain" style={styles.stamp} />
          <Icon name="close" size={20} color={COLORS.GREY_DANK} />
          <KVText size="xx-large" style={styles.grey} {...testIdProps('txtStamps')}>
            {stamps}
          </KVText>
        </View>
        {stamps > 0 && (
          <KVText style={styles.grey}>
            {t.expiry_date}: {page.stamp_due_date}
          </KVText>
        )}
        <KVTouchable
          accessibilityRole="link"
          hitSlop={10}
          onPress={() => navigation.navigate(SCREENS.RedeemHistoryStudent)}
        >
          <KVText style={styles.link}>{t.redeem_history}</KVText>
        </KVTouchable>
      </View>
    </RewardTabs>
  )
}

const styles = StyleSheet.create({
  head: { alignItems: 'flex-end', gap: 8, padding: 10, borderBottomWidth: 2, borderColor: COLORS.ORANGE },
  count: { alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 10 },
  stamp: { width: 50, height: 50 },
  grey: { fontWeight: '600', color: COLORS.GREY_DANK },
  link: { fontWeight: '600', textDecorationLine: 'underline', color: COLORS.ORANGE },
})
