import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_TIME_HITE } from '@/app/constants/images'
import type { LessonToSwap } from '@/screens/shared/lessonSwap'
import { KVText } from '@/ui/KVText'

/** The lesson that a teacher is about to move. */
export const MovedLesson = ({ lesson }: { lesson: LessonToSwap }) => (
  <View style={styles.band}>
    <KVText size="medium" style={styles.text}>
      {lesson.course_title}
    </KVText>
    <View style={styles.time}>
      <Image source={IC_TIME_HITE} style={styles.clock} />
      <KVText size="medium" style={styles.text}>
        {`${lesson.display_date} ${lesson.display_time}`.trim()}
      </KVText>
    </View>
  </View>
)

const styles = StyleSheet.create({
  band: { justifyContent: 'center', gap: 8, minHeight: 100, padding: 10, backgroundColor: COLORS.GREEN },
  text: { flexShrink: 1, textAlign: 'center', color: COLORS.WHITE },
  time: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  clock: { width: 20, height: 20 },
})
