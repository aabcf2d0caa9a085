import { useRef, useState } from 'react'
import { StyleSheet, View, type GestureResponderEvent } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { keyboard } from '@/app/platform/keyboard'
import { testIdProps } from '@/ui/testIdProps'
import { slidePrice, type Prices } from './prices'

type Props = {
  value: Prices
  highest: number
  /** Called all along a drag; without a range when the drag ends. */
  onSlide: (prices?: Prices) => void
  onChange: (prices: Prices) => void
}

const THUMB = 30

/** A track with a thumb for either end of the range. */
export function PriceSlider({ value, highest, onSlide, onChange }: Props) {
  const t = useStrings()
  const [width, setWidth] = useState(1)
  const grabbed = useRef({ x: 0, prices: value })

  const share = (price: number) => `${Math.min(Math.max(price / highest, 0), 1) * 100}%` as const
  const thumb = (end: keyof Prices) => {
    const reached = ({ nativeEvent }: GestureResponderEvent) => {
      const { x, prices } = grabbed.current
      return slidePrice(prices, end, prices[end] + ((nativeEvent.pageX - x) / width) * highest, highest)
    }
    return (
      <View
        accessibilityLabel={`${t.price}: ${end === 'price_from' ? t.from : t.to}`}
        {...testIdProps(end)}
        role="slider"
        aria-valuemin={0}
        aria-valuemax={highest}
        aria-valuenow={value[end]}
        // At the right end of the track the lower thumb must lie on top, since only it can move.
        style={[
          styles.thumb,
          { left: share(value[end]), zIndex: end === 'price_from' && value[end] > highest / 2 ? 1 : 0 },
        ]}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={({ nativeEvent }) => {
          keyboard.dismiss()
          grabbed.current = { x: nativeEvent.pageX, prices: value }
          return true // keeps the page from scrolling meanwhile
        }}
        onResponderMove={event => onSlide(reached(event))}
        onResponderRelease={event => {
          onSlide()
          onChange(reached(event))
        }}
        onResponderTerminate={() => onSlide()}
      />
    )
  }

  return (
    <View style={styles.slider}>
      <View style={styles.track} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <View style={[styles.chosen, { left: share(value.price_from), right: share(highest - value.price_to) }]} />
        {thumb('price_from')}
        {thumb('price_to')}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  slider: { height: THUMB + 10, justifyContent: 'center', paddingHorizontal: THUMB / 2, userSelect: 'none' },
  track: { height: 4, borderRadius: 2, backgroundColor: COLORS.GREY_DANK },
  chosen: { position: 'absolute', height: 4, backgroundColor: COLORS.ORANGE },
  thumb: {
    position: 'absolute',
    top: 2 - THUMB / 2,
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderRadius: THUMB / 2,
    backgroundColor: COLORS.WHITE,
    boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.35)',
  },
})
