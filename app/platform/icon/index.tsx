import { Image } from 'react-native'
import { ICONS } from '@/app/constants/icons'
import type { IconProps } from './types'

export const Icon = ({ name, size, color }: IconProps) => (
  <Image source={ICONS[name]} tintColor={color} style={{ width: size, height: size }} />
)
