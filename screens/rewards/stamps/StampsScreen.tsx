import { Image, StyleSheet, View } from 'react-native'
import type { FreeGift, MyStamp } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_MY_STAMP_PROFILE_STUDENT } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useSlice } from '@/state/useSlice'
import { getFreeGiftList, getMyStamp } from '@/tasks'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { FreeClassList } from './FreeClassList'
import { GiftGrid } from './GiftGrid'
import { RewardTabs } from './RewardTabs'

/** How many stamps a student has, until when they count, and what they buy. */
export function StampsScreen() {
  const t = useStrings()
  const navigation = useNavigation()
  const { idStudent } = useSlice('auth')
  const page = useAnswer(getMyStamp, idStudent && {}, { held: useSlice('getMyStamp').myStamps })
  const {
    total_stamp = 0,
    stamp_due_date = '',
    detail,
  }: Partial<MyStamp> = !page.answer || Array.isArray(page.answer) ? {} : page.answer

  return (
    <RewardTabs
      title={t.mySTAMP}
      classes={<FreeClassList from={page} data={page.answer && (detail ?? [])} numberStamp={total_stamp} />}
      gifts={<Gifts />}
    >
      <View style={styles.head}>
        <View style={styles.count}>
          <Image source={IC_MY_STAMP_PROFILE_STUDENT} resizeMode="contain" style={styles.stamp} />
          {page.answer && (
            <>
              <Icon name="close" size={20} color={COLORS.GREY_DANK} />
              <KVText
                accessibilityLabel={`${t.stamp_qty}: ${total_stamp}`}
                size="xx-large"
                style={styles.grey}
                {...testIdProps('txtStamps')}
              >
                {total_stamp}
              </KVText>
            </>
          )}
        </View>
        {/* The line is kept for those who have stamps, as most do. */}
        {(total_stamp > 0 || !page.answer) && (
          <KVText style={styles.grey}>{page.answer ? `${t.expiry_date}: ${stamp_due_date}` : ' '}</KVText>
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

function Gifts() {
  const t = useStrings()
  const navigation = useNavigation()
  const { idStudent } = useSlice('auth')
  const gifts = useAnswer(getFreeGiftList, idStudent && {}, { held: useSlice('getFreeGiftList').result })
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
  return <GiftGrid from={gifts} cell={cell} />
}

const styles = StyleSheet.create({
  head: { alignItems: 'flex-end', gap: 8, padding: 10, borderBottomWidth: 2, borderColor: COLORS.ORANGE },
  count: { alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 10 },
  stamp: { width: 50, height: 50 },
  grey: { fontWeight: '600', color: COLORS.GREY_DANK },
  link: { fontWeight: '600', textDecorationLine: 'underline', color: COLORS.ORANGE },
})
