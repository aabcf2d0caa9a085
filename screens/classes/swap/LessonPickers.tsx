import { StyleSheet, View } from 'react-native'
import { useStrings } from '@/app/i18n'
import { useRole } from '@/state/roles'
import { SelectPicker } from '@/ui/SelectPicker'

type Choice = {
  data: readonly { label?: string; value?: string }[]
  chosen: string
  onChoose: (value: string) => void
  placeholder?: string
}

/** First a course is chosen, then one of its lessons. */
export function LessonPickers({ course, lesson }: { course: Choice; lesson: Choice }) {
  const t = useStrings()
  const { isStudent } = useRole()
  const picker = ({ data, chosen, onChoose, placeholder }: Choice, name: string, testID: string) => (
    <SelectPicker
      isStudent={isStudent}
      showBorder
      addPaddingLeft
      testID={testID}
      accessibilityLabel={name}
      placeholder={placeholder ?? t.select}
      data={data.map(({ label = '', value = '' }) => ({ label, value }))}
      initValue={chosen}
      onValueChange={onChoose}
    />
  )
  return (
    <View style={styles.pickers}>
      {picker(course, t.course, 'sltCourse')}
      {picker(lesson, t.lesson_time, 'sltLesson')}
    </View>
  )
}

const styles = StyleSheet.create({ pickers: { gap: 10, padding: 10 } })
