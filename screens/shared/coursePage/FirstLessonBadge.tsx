import dayjs from 'dayjs'
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, LinearGradient, Stop } from 'react-native-svg'
import { COLORS } from '@/app/constants/colors'
import { normalize } from '@/app/constants/layout'
import { fitText } from '@/ui/fitText'
import { KVText } from '@/ui/KVText'

const SIZE = 140

/** The day on which a course begins, as "YYYY-MM-DD". */
export function FirstLessonBadge({ day }: { day: string }) {
  const date = dayjs(day)
  const month = date.format('MMMM').toUpperCase()
  return (
    <View style={styles.badge}>
      <View style={StyleSheet.absoluteFill}>
        <Svg width={SIZE} height={SIZE}>
          <LinearGradient id="badge" x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor="#E89828" />
            <Stop offset="0.5" stopColor={COLORS.ORANGE_CALENDAR} />
            <Stop offset="1" stopColor={COLORS.ORANGE} />
          </LinearGradient>
          <Circle cx={SIZE / 2} cy={SIZE / 2} r={SIZE / 2} fill="url(#badge)" />
        </Svg>
      </View>
      <KVText style={[styles.text, styles.day]}>{date.format('DD')}</KVText>
      <KVText numberOfLines={1} style={[styles.text, { fontSize: fitText(month, SIZE - 24, normalize(2.1)) }]}>
        {month}
      </KVText>
    </View>
  )
}

const styles = StyleSheet.create({
  badge: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  text: { color: COLORS.WHITE, fontWeight: '600' },
  day: { fontSize: normalize(8), lineHeight: normalize(9) },
})
