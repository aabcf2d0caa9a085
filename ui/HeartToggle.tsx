import { Image, StyleSheet, type ImageSourcePropType } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_HEART_ACTIVE, IC_HEART_INACTIVE } from '@/app/constants/images'
import { KVTouchable, type KVTouchableProps } from './KVTouchable'

type Props = Omit<KVTouchableProps, 'onPress' | 'style'> & {
  checked: boolean
  /** Gets the wished new value; the caller keeps it. */
  onPress: (checked: boolean) => void
  iconSize?: number
  iconCheck?: ImageSourcePropType
  iconUncheck?: ImageSourcePropType
}

export function HeartToggle({ checked, onPress, iconSize = 25, iconCheck, iconUncheck, ...rest }: Props) {
  const icon = checked ? iconCheck || IC_HEART_ACTIVE : iconUncheck || IC_HEART_INACTIVE
  return (
    <KVTouchable
      accessibilityRole="checkbox"
      aria-checked={checked}
      hitSlop={8}
      {...rest}
      onPress={() => onPress(!checked)}
      style={[styles.heart, rest.disabled && styles.disabled]}
    >
      <Image source={icon} resizeMode="contain" style={{ width: iconSize, height: iconSize }} />
    </KVTouchable>
  )
}

const styles = StyleSheet.create({
  heart: { borderRadius: 10 },
  disabled: { backgroundColor: COLORS.GREY_DANK },
})
