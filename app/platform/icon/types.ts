import type { ColorValue, ImageSourcePropType } from 'react-native'
import type { IconName } from '@/app/constants/icons'

export type IconProps = { name: IconName; size: number; color: ColorValue }
export type TintedProps = {
  picture: ImageSourcePropType
  width: number
  height: number
  color: ColorValue
  /** Says what it shows, where nothing beside it does. */
  label?: string
}
