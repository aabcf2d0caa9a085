import { StyleSheet, View } from 'react-native'
import type { FreeGiftDetail } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { CopyRow } from '@/ui/CopyRow'
import { KVText } from '@/ui/KVText'
import { CouponBand } from './CouponBand'
import { GiftFigures } from './GiftFigures'

/** What a student has redeemed, and where it waits. */
export function Redemption({ detail }: { detail: Extract<FreeGiftDetail, { has_coupon: true }> }) {
  const t = useStrings()
  const { FreegiftRedeem: redemption, FreegiftRedeemLoca: place } = detail
  return (
    <>
      <GiftFigures stamps={redemption?.stamp_required_qty || 0}>
        <KVText>
          {t.redeem_date}: {redemption?.created_date}
        </KVText>
        <KVText>
          {t.redeem_qty}: {redemption?.freegift_qty}
        </KVText>
      </GiftFigures>
      <CouponBand code={redemption?.coupon} isUsed={redemption?.enabled} />
      <SectionHeading text={t.gift_location} />
      <View style={styles.place}>
        <CopyRow text={place?.FreegiftStoreLoca?.address} />
      </View>
    </>
  )
}

const styles = StyleSheet.create({ place: { paddingHorizontal: 10 } })
