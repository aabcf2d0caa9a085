import { Image, StyleSheet, View } from 'react-native'
import type { FreeGiftDetail } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { shareLink } from '@/app/constants/config'
import { IC_SHARE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { CoursePicture } from '@/ui/CoursePicture'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { share } from '@/ui/share'
import { testIdProps } from '@/ui/testIdProps'

/** A gift's picture and name, and the shop that it comes from. */
export function GiftHead({ detail: { Freegift: gift, FreegiftImage, FreegiftStore } }: { detail: FreeGiftDetail }) {
  const t = useStrings()
  const { gift_name: title, stamp_required_qty } = gift
  const hand = () =>
    share({ title, message: `${title} (${stamp_required_qty} ${t.stamp})`, url: shareLink('freeGift', gift.id) })
  return (
    <>
      <CoursePicture images={FreegiftImage} style={styles.picture} />
      <View style={styles.row}>
        <View style={styles.names}>
          <KVText size="large" numberOfLines={3}>
            {title}
          </KVText>
          <KVText size="normal" numberOfLines={3} style={styles.shop}>
            {FreegiftStore?.name}
          </KVText>
        </View>
        <KVTouchable accessibilityLabel={t.share} {...testIdProps('btnShare')} hitSlop={10} onPress={hand}>
          <Image source={IC_SHARE} resizeMode="contain" style={styles.share} />
        </KVTouchable>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', height: 200 },
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: 10 },
  names: { flex: 1, gap: 4 },
  shop: { color: COLORS.GREY_DANK },
  share: { width: 25, height: 25 },
})
