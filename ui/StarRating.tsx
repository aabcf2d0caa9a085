import { Image, StyleSheet, View } from 'react-native'
import { IC_STAR_SELECT, IC_STAR_SELECT_HALF, IC_STAR_UNSELECT } from '@/app/constants/images'

type Props = { star: number; size?: number; spacing?: number }

/** Five stars, only to look at. */
export const StarRating = ({ star, size = 25, spacing = 10 }: Props) => (
  <View role="img" aria-label={`${star} / 5`} style={[styles.row, { gap: spacing }]}>
    {[1, 2, 3, 4, 5].map(place => (
      <Image
        key={place}
        source={place <= star ? IC_STAR_SELECT : star + 0.5 === place ? IC_STAR_SELECT_HALF : IC_STAR_UNSELECT}
        resizeMode="contain"
        style={{ width: size, height: size }}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({ row: { flexDirection: 'row' } })
