import type { ReactNode } from 'react'
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { IC_MINUS_ORANGE, IC_PLUS_ORANGE } from '@/app/constants/images'
import { KVTouchable } from './KVTouchable'
import { testIdProps } from './testIdProps'

type Props = {
  value: number
  min: number
  max: number
  onChange: (value: number) => void
  iconSize?: number
  style?: StyleProp<ViewStyle>
  /** What tells the number, between the two signs. */
  children: ReactNode
}

/** A number to raise and lower; at either end it goes no further. */
export function Stepper({ value, min, max, onChange, iconSize = 25, style, children }: Props) {
  const within = (wished: number) => onChange(Math.max(min, Math.min(wished, max)))
  const icon = { width: iconSize, height: iconSize }
  return (
    <View style={[styles.stepper, style]}>
      <KVTouchable
        accessibilityLabel="-"
        {...testIdProps('DecreaseButton')}
        hitSlop={10}
        onPress={() => within(value - 1)}
      >
        <Image source={IC_MINUS_ORANGE} style={icon} />
      </KVTouchable>
      {children}
      <KVTouchable
        accessibilityLabel="+"
        {...testIdProps('IncreaseButton')}
        hitSlop={10}
        onPress={() => within(value + 1)}
      >
        <Image source={IC_PLUS_ORANGE} style={icon} />
      </KVTouchable>
    </View>
  )
}

const styles = StyleSheet.create({ stepper: { flexDirection: 'row', alignItems: 'center', gap: 10 } })
