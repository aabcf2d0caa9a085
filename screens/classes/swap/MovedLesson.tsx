import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import type { LessonToSwap } from '@/screens/shared/lessonSwap'
import { KVText } from '@/ui/KVText'
import { ClockTime } from '../roster/ClockTime'

/** The lesson that a teacher is about to move. */
export const MovedLesson = ({ lesson }: { lesson: LessonToSwap }) => (
  <View style={styles.band}>
    <KVText size="medium" style={styles.title}>
      {lesson.course_title}
    </KVText>
    <ClockTime size="medium" text={`${lesson.display_date} ${lesson.display_time}`.trim()} />
  </View>
)

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 100,
    padding: 10,
    backgroundColor: COLORS.GREEN,
  },
  title: { textAlign: 'center', color: COLORS.WHITE },
})
