import { Image, StyleSheet, View } from 'react-native'
import * as images from '@/app/constants/images'

const yellow = [images.IC_STAR_SELECT, images.IC_STAR_SELECT_HALF, images.IC_STAR_UNSELECT] as const
const white = [images.IC_STAR_SELECT_WHITE, images.IC_STAR_SELECT_HALF_WHITE, images.IC_STAR_UNSELECT_WHITE] as const

type Props = {
  star: number
  size?: number
  spacing?: number
  /** White stars, for a coloured ground. */
  onColor?: boolean
}

/** Five stars, only to look at. */
export function StarRating({ star, size = 25, spacing = 10, onColor }: Props) {
  const [full, half, empty] = onColor ? white : yellow
  return (
    <View role="img" aria-label={`${star} / 5`} style={[styles.row, { gap: spacing }]}>
      {[1, 2, 3, 4, 5].map(place => (
        <Image
          key={place}
          source={place <= star ? full : star + 0.5 === place ? half : empty}
          resizeMode="contain"
          style={{ width: size, height: size }}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
