import { Image } from 'react-native'
import { ICONS } from '@/app/constants/icons'
import type { IconProps, TintedProps } from './types'

/** A picture in one colour, whichever is wanted. */
export const Tinted = ({ picture, width, height, color, label }: TintedProps) => (
  <Image
    source={picture}
    tintColor={color}
    accessible={!!label}
    role="img"
    aria-label={label}
    style={{ width, height }}
  />
)
export const Icon = ({ name, size, color }: IconProps) => (
  <Tinted picture={ICONS[name]} width={size} height={size} color={color} />
)
