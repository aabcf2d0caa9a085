import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { KVText } from '@/ui/KVText'

/** What the colours of the days mean. */
export function Legend() {
  const t = useStrings()
  const colours = [
    { text: t.upcoming, backgroundColor: COLORS.YELLOW },
    { text: t.completed, backgroundColor: COLORS.GREY_DANK },
    { text: t.today, backgroundColor: COLORS.GREEN },
    { text: t.swapped, backgroundColor: COLORS.ORANGE },
  ]
  return (
    <View style={styles.legend}>
      {colours.map(({ text, backgroundColor }) => (
        <View key={text} style={styles.cell}>
          <View style={[styles.square, { backgroundColor }]} />
          <KVText numberOfLines={1} style={styles.text}>
            {text}
          </KVText>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', paddingHorizontal: 5, paddingVertical: 8 },
  cell: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  square: { width: 12, height: 12, borderRadius: 2 },
  text: { flexShrink: 1, color: COLORS.GREY_COLOR_PROFILE },
})
