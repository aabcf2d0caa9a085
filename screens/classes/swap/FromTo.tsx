import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_ARROW_L } from '@/app/constants/images'
import { KVText } from '@/ui/KVText'
import { ClockTime } from '../roster/ClockTime'

type Side = { day: string; times: string }
type Props = {
  from: Side
  /** The right half stays empty without it. */
  to?: Side
  color: string
  /** Lies between the two. */
  picture?: ImageSourcePropType
}

/** The day and the times that a lesson leaves, and those that it moves to. */
export const FromTo = ({ from, to, color, picture = IC_ARROW_L }: Props) => (
  <View style={styles.row}>
    <Half {...from} color={color} />
    {to ? <Half {...to} color={COLORS.YELLOW_DARK} /> : <View style={styles.half} />}
    {to && (
      <View style={styles.over}>
        <Image source={picture} resizeMode="contain" style={styles.arrow} />
      </View>
    )}
  </View>
)

const Half = ({ day, times, color }: Side & { color: string }) => (
  <View style={[styles.half, { backgroundColor: color }]}>
    <KVText style={styles.text}>{day}</KVText>
    <ClockTime text={times} />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  half: { flex: 1, alignItems: 'center', gap: 5, padding: 10 },
  text: { fontWeight: '700', color: COLORS.WHITE },
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  arrow: { width: '14%', height: 24 },
})
