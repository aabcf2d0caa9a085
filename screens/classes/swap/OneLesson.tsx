import { StyleSheet, View } from 'react-native'
import type { CandidateLesson } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { isSameId } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { lessonLabel } from '@/app/rules/lessonLabel'
import type { OwnLessonToSwap } from '@/screens/shared/lessonSwap'
import { KVText } from '@/ui/KVText'
import { Exchange } from './Exchange'

type Props = { lesson: Extract<OwnLessonToSwap, { class_lession_id: string }>; found: CandidateLesson[] }

/** The lesson that was pressed, and what can be had for it. */
export function OneLesson({ lesson, found }: Props) {
  const t = useStrings()
  // After an earlier swap the student sits in another lesson than the one that still names the place.
  const present = lesson.to_class_lession_id || lesson.class_lession_id
  const facts = [
    [t.course, t.course_title, lesson.course_title],
    [t.time, t.lesson_time, lessonLabel(lesson)],
  ]
  return (
    <Exchange given={lesson} candidates={found.filter(({ id }) => !isSameId(id, present))}>
      <View style={styles.facts}>
        {facts.map(([heading, label, value]) => (
          <View key={heading} style={styles.fact}>
            <KVText size="medium" style={styles.heading}>
              {heading}
            </KVText>
            <View style={styles.row}>
              <KVText numberOfLines={1} style={styles.label}>
                {label}
              </KVText>
              <KVText numberOfLines={1} style={styles.value}>
                {value}
              </KVText>
            </View>
          </View>
        ))}
      </View>
    </Exchange>
  )
}

const styles = StyleSheet.create({
  facts: { gap: 15, padding: 10 },
  fact: { gap: 8 },
  heading: { paddingBottom: 5, borderBottomWidth: 1, borderColor: COLORS.ORANGE, color: COLORS.ORANGE },
  row: { flexDirection: 'row', gap: 10 },
  label: { width: 110, color: COLORS.GREY_DANK },
  value: { flex: 1, color: COLORS.GREY_DANK },
})
