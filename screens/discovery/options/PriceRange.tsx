import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { formatNumberToCurrency } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { useSlice } from '@/state/useSlice'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'
import { NumberBox } from './NumberBox'
import { typeLowerPrice, typeUpperPrice, type Prices } from './prices'
import { PriceSlider } from './PriceSlider'

type Props = { value: Prices; onChange: (prices: Prices) => void }

/** Two prices to type, or to set with the slider once the highest one is known. */
export function PriceRange({ value, onChange }: Props) {
  const t = useStrings()
  const highest = Math.floor(useSlice('getCourseMaxPrice').maxPrice)
  const [slid, setSlid] = useState<Prices>()
  // An upper price passes through smaller numbers while it is typed; the lower price then comes back.
  const [before, setBefore] = useState(value)
  const shown = slid ?? value
  return (
    <View style={styles.range}>
      <View style={styles.fields}>
        <KVText size="normal" style={styles.sign}>
          $
        </KVText>
        <NumberBox
          accessibilityLabel={`${t.price}: ${t.from}`}
          {...testIdProps('priceFrom')}
          style={styles.field}
          value={formatNumberToCurrency(shown.price_from)}
          onChangeText={text => onChange(typeLowerPrice(value, text))}
        />
        <KVText size="normal" style={styles.sign}>
          {'-  $'}
        </KVText>
        <NumberBox
          accessibilityLabel={`${t.price}: ${t.to}`}
          {...testIdProps('priceTo')}
          style={styles.field}
          value={shown.price_to ? formatNumberToCurrency(shown.price_to) : ''}
          onFocus={() => setBefore(value)}
          onChangeText={text => onChange(typeUpperPrice(before, text, highest))}
        />
      </View>
      <View style={styles.slider}>
        {highest > 0 && <PriceSlider value={shown} highest={highest} onSlide={setSlid} onChange={onChange} />}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  range: { gap: 15, paddingHorizontal: 15 },
  fields: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  sign: { color: COLORS.ORANGE },
  field: { flex: 1, minWidth: 0 },
  // It keeps its place while the highest price is on its way.
  slider: { minHeight: 40 },
})
