import type { ImageSourcePropType } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { Tinted } from '@/app/platform/icon'

/** One picture for each half step. */
const ratings: ImageSourcePropType[] = [
  require('@/src/images/rating/0.png'),
  require('@/src/images/rating/0.5.png'),
  require('@/src/images/rating/1.png'),
  require('@/src/images/rating/1.5.png'),
  require('@/src/images/rating/2.png'),
  require('@/src/images/rating/2.5.png'),
  require('@/src/images/rating/3.png'),
  require('@/src/images/rating/3.5.png'),
  require('@/src/images/rating/4.png'),
  require('@/src/images/rating/4.5.png'),
  require('@/src/images/rating/5.png'),
]
const PROPORTIONS = 149 / 25
/** On a small phone all stars shrink, or five would not fit where they share a line. */
const SCALE = Math.min(1, WINDOW_WIDTH / 375)

type Props = {
  star: number
  /** How high a star is on a phone of common width. */
  size?: number
  /** White stars, for a coloured ground. */
  onColor?: boolean
}

/** Five stars, only to look at. What lies between two half steps counts as the full stars below it. */
export function StarRating({ star, size = 25, onColor }: Props) {
  const shown = Number.isInteger(star * 2) ? star : Math.floor(star)
  return (
    <Tinted
      picture={ratings[shown * 2]}
      width={size * SCALE * PROPORTIONS}
      height={size * SCALE}
      color={onColor ? COLORS.WHITE : COLORS.YELLOW_DARK}
      label={`${star} / 5`}
    />
  )
}
