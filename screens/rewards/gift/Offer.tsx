import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { KVText } from '@/ui/KVText'
import { SelectPicker, type PickerItem } from '@/ui/SelectPicker'
import { Stepper } from '@/ui/Stepper'
import { testIdProps } from '@/ui/testIdProps'
import { GiftFigures } from './GiftFigures'
import type { GiftOffer } from './giftOffer'

type Props = {
  offer: GiftOffer
  onQuantity: (quantity: number) => void
  /** Where the gift can be fetched. */
  places: readonly PickerItem<string>[]
  place: string
  onPlace: (place: string) => void
}

/** How many of a gift a student wants, and where. */
export function Offer({ offer, onQuantity, places, place, onPlace }: Props) {
  const t = useStrings()
  const filled = (text: string, count: number) => (
    <KVText size="x-small" style={styles.note}>
      {text.replace('[num]', String(count))}
    </KVText>
  )
  return (
    <>
      <GiftFigures stamps={offer.stamps} below={offer.days !== undefined && filled(t.redeem_days, offer.days)}>
        <Stepper
          value={offer.quantity}
          min={1}
          max={offer.most}
          onChange={onQuantity}
          iconSize={18}
          style={styles.stepper}
        >
          <KVText size="medium" {...testIdProps('txtQuantity')}>
            {offer.quantity}
          </KVText>
        </Stepper>
        {filled(t.redeem_qty_remaining, offer.left)}
      </GiftFigures>
      <SectionHeading text={t.gift_location} />
      <View style={styles.places}>
        <SelectPicker
          isStudent
          showBorder
          addPaddingLeft
          testID="sltPlace"
          title={t.gift_location}
          placeholder={t.redeem_address_select}
          data={places}
          initValue={place}
          onValueChange={onPlace}
        />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  note: { color: COLORS.GREY_DANK },
  stepper: {
    justifyContent: 'space-between',
    width: 100,
    height: 30,
    paddingHorizontal: 5,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: COLORS.GREY_DANK,
  },
  places: { paddingHorizontal: 10 },
})
