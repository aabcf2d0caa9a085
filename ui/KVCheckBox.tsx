import { useState, type ReactNode } from 'react'
import { Image, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native'
import { IC_CHECK_ORANGE, IC_UNCHECK_ORANGE } from '@/app/constants/images'
import { Chip } from './Chip'
import { KVTouchable, type KVTouchableProps } from './KVTouchable'

type Props = Omit<KVTouchableProps, 'onPress' | 'style' | 'children'> & {
  checked?: boolean
  /** The caller owns the value; otherwise `checked` only starts it. */
  custom?: boolean
  onChange: (checked: boolean) => void
  contentStyle?: StyleProp<ViewStyle>
  iconChecked?: ImageSourcePropType
  iconUnChecked?: ImageSourcePropType
  iconSize?: number
  /** Draws the caller's elements in place of the pictures. */
  useIcon?: boolean
  iconCheck?: ReactNode
  iconUncheck?: ReactNode
  /** Draws a chip with a name. */
  isRectangle?: boolean
  itemName?: string
  checkedColor?: string
  uncheckedColor?: string
  is_ExpandCollapse?: boolean
}

export function KVCheckBox({ checked = false, custom, onChange, contentStyle, isRectangle, ...props }: Props) {
  const { itemName, checkedColor, uncheckedColor, is_ExpandCollapse, ...look } = props
  const { useIcon, iconCheck, iconUncheck, iconChecked, iconUnChecked, iconSize = 25, ...rest } = look
  const [own, setOwn] = useState(checked)
  const shown = custom ? checked : own
  const press = () => {
    setOwn(!shown)
    onChange(!shown)
  }
  const picture = shown ? iconChecked || IC_CHECK_ORANGE : iconUnChecked || IC_UNCHECK_ORANGE
  const icon = shown ? iconCheck : iconUncheck

  return (
    <View style={contentStyle}>
      {isRectangle ? (
        <Chip
          {...rest}
          text={itemName}
          checked={shown}
          checkedColor={checkedColor}
          uncheckedColor={uncheckedColor}
          keepsColor
          wide={is_ExpandCollapse}
          onPress={press}
        />
      ) : (
        <KVTouchable accessibilityRole="checkbox" aria-checked={shown} {...rest} onPress={press}>
          {useIcon ? (
            icon
          ) : (
            <Image source={picture} resizeMode="contain" style={{ width: iconSize, height: iconSize }} />
          )}
        </KVTouchable>
      )}
    </View>
  )
}
