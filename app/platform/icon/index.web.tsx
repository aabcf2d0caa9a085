import { ICONS } from '@/app/constants/icons'
import type { IconProps, TintedProps } from './types'

/** One element that shows its colour through the picture; the library's own tinted image takes five and measures itself. */
export const Tinted = ({ picture, width, height, color, label }: TintedProps) => (
  <span
    role={label && 'img'}
    aria-label={label}
    style={{
      flexShrink: 0,
      width,
      height,
      backgroundColor: String(color),
      // A picture of the app is a record that reads as its address.
      mask: `url(${String(picture)}) center / contain no-repeat`,
    }}
  />
)
export const Icon = ({ name, size, color }: IconProps) => (
  <Tinted picture={ICONS[name]} width={size} height={size} color={color} />
)
