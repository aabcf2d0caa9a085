import { ICONS } from '@/app/constants/icons'
import type { IconProps } from './types'

/** One element that shows its colour through the picture; the library's own tinted image takes five and measures itself. */
export const Icon = ({ name, size, color }: IconProps) => (
  <span
    style={{
      flexShrink: 0,
      width: size,
      height: size,
      backgroundColor: String(color),
      mask: `url(${ICONS[name].uri}) center / contain no-repeat`,
    }}
  />
)
