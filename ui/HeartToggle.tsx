import { Image, StyleSheet, type ImageSourcePropType } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { Icon } from './Icon'
import { KVTouchable, type KVTouchableProps } from './KVTouchable'

type Props = Omit<KVTouchableProps, 'onPress' | 'style'> & {
  checked: boolean
  /** Gets the wished new value; the caller keeps it. */
  onPress: (checked: boolean) => void
  iconSize?: number
  /** Pictures in place of the hearts. */
  iconCheck?: ImageSourcePropType
  iconUncheck?: ImageSourcePropType
}

export function HeartToggle({ checked, onPress, iconSize = 25, iconCheck, iconUncheck, ...rest }: Props) {
  const picture = checked ? iconCheck : iconUncheck
  return (
    <KVTouchable
      accessibilityRole="checkbox"
      aria-checked={checked}
      hitSlop={8}
      {...rest}
      onPress={() => onPress(!checked)}
      style={[styles.heart, rest.disabled && styles.disabled]}
    >
      {picture ? (
        <Image source={picture} resizeMode="contain" style={{ width: iconSize, height: iconSize }} />
      ) : (
        <Icon
          name={checked ? 'heart-full' : 'heart'}
          size={iconSize}
          color={checked ? COLORS.ORANGE : COLORS.GREY_COLOR_PROFILE}
        />
      )}
    </KVTouchable>
  )
}

const styles = StyleSheet.create({
  heart: { borderRadius: 10 },
  disabled: { backgroundColor: COLORS.GREY_DANK },
})
