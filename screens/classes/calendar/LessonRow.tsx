import { StyleSheet, View } from 'react-native'
import type { CalendarLesson } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { words } from '@/app/constants/utils'
import { useRole } from '@/state/roles'
import { colourOf } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { useToday } from '@/ui/useClock'

type Props = { lesson: CalendarLesson; onPress: () => void }

/** A class with lessons in the month. Students see for whom they have taken it. */
export function LessonRow({ lesson, onPress }: Props) {
  const { start_date, course_title, code, first_name_related, last_name_related } = lesson
  const { isStudent } = useRole()
  const today = useToday()
  const attendee = isStudent && words(first_name_related, last_name_related)
  return (
    <KVTouchable accessibilityRole="link" style={styles.row} onPress={onPress}>
      <View style={[styles.dot, { backgroundColor: colourOf(start_date, [lesson], today) }]} />
      <KVText size="normal" numberOfLines={1} style={styles.title}>
        {course_title}
      </KVText>
      {!!attendee && (
        <KVText numberOfLines={1} style={styles.attendee}>
          {attendee}
        </KVText>
      )}
      <KVText style={styles.code}>{code}</KVText>
    </KVTouchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12, backgroundColor: COLORS.WHITE },
  dot: { width: 12, height: 12, borderRadius: 6 },
  title: { flex: 1, color: COLORS.ORANGE },
  attendee: { flexShrink: 1, color: COLORS.GREY_COLOR_PROFILE },
  code: { color: COLORS.GREY_DANK },
})
