import { StyleSheet, View } from 'react-native'
import type { BroadcastCourse } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_CHECKED_BLUE_CREATE_COURSE, IC_UNCHECKED_BLUE_CREATE_COURSE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { HeartToggle } from '@/ui/HeartToggle'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'

type Props = {
  courses: readonly BroadcastCourse[]
  /** Their ids in the order in which they were ticked. */
  chosen: readonly string[]
  onChange: (chosen: string[]) => void
}

/** Whose students get a notice. */
export function TargetCourses({ courses, chosen, onChange }: Props) {
  const t = useStrings()
  return (
    <View style={styles.list}>
      <KVText style={styles.label}>{t.notify_target}</KVText>
      {courses.map(({ Course: { id }, CourseLanguage: names }) => {
        const title = names?.at(0)?.course_title ?? ''
        const others = chosen.filter(other => other !== id)
        return (
          <View key={id} style={styles.row}>
            <KVText size="medium" style={styles.title}>
              {title}
            </KVText>
            <HeartToggle
              {...testIdProps(`course_${id}`)}
              accessibilityLabel={title}
              checked={chosen.includes(id)}
              onPress={isChosen => onChange(isChosen ? [...others, id] : others)}
              iconSize={20}
              iconCheck={IC_CHECKED_BLUE_CREATE_COURSE}
              iconUncheck={IC_UNCHECKED_BLUE_CREATE_COURSE}
            />
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { gap: 15 },
  label: { fontWeight: 'bold', color: COLORS.BLACK },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  title: { flex: 1 },
})
