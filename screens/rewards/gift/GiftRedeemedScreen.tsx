import type { StaticScreenProps } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import type { GiftRedemption } from '@/api/records'
import { ENG } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { CREATE_SUCCESS_TEACHER } from '@/app/constants/images'
import { normalize, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/app/constants/layout'
import { useLanguage, useStrings } from '@/app/i18n'
import { momentText } from '@/app/rules/moments'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { CopyRow } from '@/ui/CopyRow'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { useToday } from '@/ui/useClock'
import { CouponBand } from './CouponBand'

/** The coupon as it is shown at the counter. */
export function GiftRedeemedScreen({ route }: StaticScreenProps<{ params: GiftRedemption }>) {
  const t = useStrings()
  const today = useToday()
  const { Freegift: gift, FreegiftRedeem: redemption, FreegiftRedeemLoca: place } = route.params.params
  const navigation = useNavigation()
  const goOn = () => {
    navigation.navigate(SCREENS.MySTAMPStudent)
    // Going back to the coupon would lead nowhere.
    navigation.forget(SCREENS.GiftDetailsStudent, SCREENS.RedeemSuccessStudent)
  }
  return (
    <ScreenFrame title={gift?.gift_name} back={false} scroll style={styles.page} contentStyle={styles.content}>
      <Image source={CREATE_SUCCESS_TEACHER} resizeMode="contain" style={styles.picture} />
      <KVText size="x-large" style={styles.success}>
        {t.redeem_success}
      </KVText>
      <KVText size="x-large" numberOfLines={3} style={[styles.label, styles.name]}>
        {gift?.gift_name}
      </KVText>
      <View style={styles.coupon}>
        <CouponBand code={redemption?.coupon} />
      </View>
      <Fact label={t.redeem_date}>{momentText(today, 'D/M/YYYY')}</Fact>
      <Fact label={t.stamp_qty}>{redemption?.stamp_required_qty}</Fact>
      <Fact label={t.gift_location}>
        <CopyRow text={place?.FreegiftStoreLoca?.address} style={styles.value} />
      </Fact>
      <Fact label={t.redeem_qty}>{redemption?.freegift_qty}</Fact>
      <KVTouchable accessibilityRole="link" testID="btnContinue" hitSlop={10} onPress={goOn}>
        <KVText style={styles.link}>{t.continue_to_redeem}</KVText>
      </KVTouchable>
    </ScreenFrame>
  )
}

function Fact({ label, children }: { label: string; children: ReactNode }) {
  const isEnglish = useLanguage() === ENG
  return (
    <View style={{ width: WINDOW_WIDTH * (isEnglish ? 2 / 3 : 1 / 2) }}>
      <KVText size="normal" style={styles.label}>
        {label}:
      </KVText>
      {typeof children === 'object' ? children : <KVText style={styles.value}>{children}</KVText>}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.WHITE },
  content: { alignItems: 'center', gap: 12, paddingBottom: 30 },
  picture: { width: WINDOW_WIDTH / 3, height: WINDOW_HEIGHT / 4 },
  success: { color: COLORS.ORANGE },
  coupon: { alignSelf: 'stretch', marginVertical: 18 },
  name: { marginHorizontal: 15, textAlign: 'center' },
  label: { color: '#6e6f70' },
  value: { fontSize: normalize(2), fontWeight: '600', color: COLORS.GREY_DANK },
  link: { textDecorationLine: 'underline', color: COLORS.ORANGE },
})
