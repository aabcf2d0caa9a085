import type { ColorValue } from 'react-native'
import type { IconName } from '@/app/constants/icons'

export type IconProps = { name: IconName; size: number; color: ColorValue }
