import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { KVText } from '@/ui/KVText'
import { StarRating } from '@/ui/StarRating'

export type Rating = {
  /** In half steps. */
  average: number
  count: number
  /** Of one star up to five, in per cent. */
  shares?: readonly (number | undefined)[]
}

/** How many stars were given on average, and how often each number of them. */
export function RatingSummary({ average, count, shares }: Rating) {
  const t = useStrings()
  return (
    <View style={styles.summary}>
      <View style={styles.average}>
        <KVText style={styles.title}>{t.averageRating}</KVText>
        <StarRating star={average} size={22} />
        <KVText style={styles.grey}>{`${count} ${t.reviews}`}</KVText>
      </View>
      <View style={styles.divider} />
      <View style={styles.bars}>
        {(shares?.length ? shares : [0, 0, 0, 0, 0]).map((share, position) => (
          <View key={position} style={styles.row}>
            <StarRating star={position + 1} size={13} />
            <View style={styles.bar}>
              <View style={[styles.filled, { width: `${Math.min(100, Number(share) || 0)}%` }]} />
            </View>
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  summary: { flexDirection: 'row', alignItems: 'center', padding: 10, backgroundColor: COLORS.WHITE },
  average: { flex: 4, alignItems: 'center', gap: 8 },
  title: { color: COLORS.YELLOW },
  grey: { color: COLORS.GREY_DANK },
  divider: { width: 1.5, alignSelf: 'stretch', marginHorizontal: 10, backgroundColor: COLORS.GREY },
  bars: { flex: 6, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: { flex: 1, height: 5, borderRadius: 3, overflow: 'hidden', backgroundColor: COLORS.GREY },
  filled: { height: 5, backgroundColor: COLORS.YELLOW },
})
