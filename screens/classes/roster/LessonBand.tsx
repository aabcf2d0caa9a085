import { StyleSheet, View } from 'react-native'
import { ALL_LESSONS, ONE_LESSON } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { isToCome } from '@/app/rules/moments'
import type { RosterLesson } from '@/screens/shared/lessonSwap'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { useClock } from '@/ui/useClock'
import { CancelButton } from './CancelButton'
import { CheckInCode } from './CheckInCode'
import { ClockTime } from './ClockTime'

/** Lessons that are only sold together are called off together. One made for a swap has no id to call it off by. */
const canBeCancelled = ({ course_type_id: type, course_lesson_id, start_time }: RosterLesson, now: string) =>
  type !== ALL_LESSONS && type !== ONE_LESSON && !!course_lesson_id && isToCome({ start_time }, now)

/** When and where the lesson is, and its check-in code. `onCodeShown` is called when that has been put away. */
export function LessonBand({ lesson, onCodeShown }: { lesson: RosterLesson; onCodeShown: () => void }) {
  const mayCancel = useClock(now => canBeCancelled(lesson, now))
  return (
    <View style={styles.band}>
      <View style={styles.facts}>
        <KVText size="small" style={styles.text}>
          {lesson.display_date}
        </KVText>
        <ClockTime text={lesson.display_time} />
        <View style={styles.line}>
          <Icon name="place" size={18} color={COLORS.WHITE} />
          <KVText size="small" style={styles.text}>
            {lesson.district}
          </KVText>
        </View>
      </View>
      {mayCancel && (
        <CancelButton about={[lesson.display_date, lesson.display_time]} lessonId={lesson.course_lesson_id} />
      )}
      <CheckInCode lesson={lesson} onClose={onCodeShown} />
    </View>
  )
}

const styles = StyleSheet.create({
  band: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10, backgroundColor: COLORS.COLOR_SWAP },
  facts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { flexShrink: 1, color: COLORS.WHITE },
})
