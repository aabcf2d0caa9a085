import type { StaticScreenProps } from '@react-navigation/native'
import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { GiftKey } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { plainText } from '@/app/rules/plainText'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { Waiting } from '@/screens/shared/page/Waiting'
import { useSlice } from '@/state/useSlice'
import { getFreeGiftDetail } from '@/tasks'
import { KVButton } from '@/ui/KVButton'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { ReadMore } from '@/ui/ReadMore'
import { useClock } from '@/ui/useClock'
import { GiftHead } from './GiftHead'
import { giftOffer } from './giftOffer'
import { Offer } from './Offer'
import { Redemption } from './Redemption'
import { useRedeem } from './useRedeem'

/** From a list its row, which may be an earlier redemption; from a link only the gift's id. */
type Opening = { params?: { Freegift?: { id: string }; FreegiftRedeem?: { id: string } }; gift_id?: string }

/** An open page is returned to with another gift, and then begins anew. */
export function GiftScreen({ route }: StaticScreenProps<Opening>) {
  const { params, gift_id = '' } = route.params
  const freegift_id = params?.Freegift?.id ?? gift_id
  const freegift_redeem_id = params?.FreegiftRedeem?.id ?? ''
  return <GiftPage key={`${freegift_id} ${freegift_redeem_id}`} {...{ freegift_id, freegift_redeem_id }} />
}

function GiftPage(asked: GiftKey) {
  const t = useStrings()
  const { student } = useSlice('auth')
  const detail = useAnswer(getFreeGiftDetail, student ? { ...asked } : undefined, { quiet: true })
  const { answer, cause, loading, reload } = detail
  const [quantity, setQuantity] = useState(1)
  const [place, setPlace] = useState('')
  const redemption = useRedeem(detail)
  const now = useClock()

  if (!answer?.Freegift)
    return (
      <ScreenFrame title="" scroll reload={reload}>
        {loading ? <Waiting /> : <KVEmptyView message={cause} />}
      </ScreenFrame>
    )

  const { Freegift: gift } = answer
  const offer = giftOffer(answer, quantity, now)
  const order = {
    freegift_id: gift.id,
    store_id: gift.store_id ?? '',
    freegift_qty: offer.quantity,
    freegift_redeem_loca_id: place,
  }
  const button = offer.isAffordable
    ? { text: t.redeem_now, customColorButton: COLORS.ORANGE, disabled: redemption.isBusy }
    : { text: t.insufficient_stamp, customColorButton: COLORS.GREY_DANK, disabled: true }

  return (
    <ScreenFrame
      title={gift.gift_name}
      // Nothing covers the page: the button itself tells that it waits.
      from={{ ...detail, loading: loading && detail.isOld }}
      scroll
      reload={reload}
      style={styles.page}
      contentStyle={styles.content}
      footer={
        !answer.has_coupon &&
        !!place && (
          <View style={styles.footer}>
            <KVButton
              testID="btnRedeem"
              height={40}
              {...button}
              accessibilityLabel={button.text}
              aria-busy={redemption.isBusy}
              child={redemption.isBusy && <ActivityIndicator color={COLORS.WHITE} />}
              onPress={() => redemption.ask(order, offer.stamps)}
            />
          </View>
        )
      }
    >
      <GiftHead detail={answer} />
      {answer.has_coupon ? (
        <Redemption detail={answer} />
      ) : (
        <Offer
          offer={offer}
          onQuantity={setQuantity}
          places={Array.isArray(answer.FreegiftRedeemLoca) ? answer.FreegiftRedeemLoca : []}
          place={place}
          onPlace={setPlace}
        />
      )}
      <SectionHeading text={t.product_details} />
      <View style={styles.description}>
        <ReadMore text={plainText(gift.description)} lines={10} />
      </View>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.WHITE },
  content: { gap: 12, paddingVertical: 12 },
  description: { paddingHorizontal: 10 },
  footer: { paddingHorizontal: 15, paddingVertical: 10 },
})
