import { Image, StyleSheet, View } from 'react-native'
import { ENG } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { IC_MINUS_ORANGE, IC_PLUS_ORANGE } from '@/app/constants/images'
import { useLanguage, useStrings } from '@/app/i18n'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props = { value: number; min: number; max: number; press: (value: number) => void; iconSize?: number }

/** A number to raise and lower; at either end it goes no further. */
export function NumberStepper({ value, min, max, press, iconSize = 25 }: Props) {
  const { less_than } = useStrings()
  const isEnglish = useLanguage() === ENG
  const within = (wished: number) => press(Math.max(min, Math.min(wished, max)))
  const icon = { width: iconSize, height: iconSize }
  return (
    <View style={styles.stepper}>
      <KVTouchable {...testIdProps('DecreaseButton')} hitSlop={10} onPress={() => within(value - 1)}>
        <Image source={IC_MINUS_ORANGE} style={icon} />
      </KVTouchable>
      <KVText size="medium" style={styles.text}>
        {isEnglish ? `${less_than} ${Math.abs(value)} +` : `${Math.abs(value)} ${less_than} +`}
      </KVText>
      <KVTouchable {...testIdProps('IncreaseButton')} hitSlop={10} onPress={() => within(value + 1)}>
        <Image source={IC_PLUS_ORANGE} style={icon} />
      </KVTouchable>
    </View>
  )
}

const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { color: COLORS.ORANGE },
})
