import { FlatList, StyleSheet, View } from 'react-native'
import type { CalendarTimeGroup } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useRole } from '@/state/roles'
import { KVText } from '@/ui/KVText'
import { DayLessonCard } from './DayLessonCard'

const DOT = 16
const LINE = 4

/** A day's lessons down a line, those that begin together beside one dot. */
export function LessonTimeline({ groups }: { groups: readonly CalendarTimeGroup[] }) {
  const { accent } = useRole()
  return (
    <FlatList
      data={groups}
      keyExtractor={({ key }) => key}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      renderItem={({ item: { key, value } }) => (
        <View style={styles.group}>
          <KVText size="normal" style={[styles.time, { color: accent }]}>
            {key.slice(0, 5)}
          </KVText>
          <View style={styles.lessons}>
            {value.map((lesson, index) => (
              <DayLessonCard key={index} lesson={lesson} />
            ))}
            <View style={[styles.dot, { backgroundColor: accent }]} />
          </View>
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({
  content: { padding: 10 },
  group: { flexDirection: 'row', gap: 20 },
  time: { minWidth: 45, textAlign: 'right' },
  lessons: {
    flex: 1,
    gap: 20,
    paddingLeft: 20,
    paddingBottom: 20,
    borderLeftWidth: LINE,
    borderColor: COLORS.GREY_DANK,
  },
  // Lies over the middle of the line, which is a border and so outside of what it is measured from.
  dot: { position: 'absolute', left: -(DOT + LINE) / 2, width: DOT, height: DOT, borderRadius: DOT / 2 },
})
