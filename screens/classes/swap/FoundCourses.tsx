import { StyleSheet, View } from 'react-native'
import type { LessonSearchRow } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { ChoiceBox } from '@/screens/shared/form/ChoiceBox'
import { KVButton } from '@/ui/KVButton'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { testIdProps } from '@/ui/testIdProps'
import { SEARCH } from './colours'

type Props = {
  courses: LessonSearchRow[]
  chosen: string
  onChoose: (courseId: string) => void
  onConfirm: () => void
}

/** What a search for courses has brought, one of which can be taken. */
export function FoundCourses({ courses, chosen, onChoose, onConfirm }: Props) {
  const t = useStrings()
  if (!courses.length) return <KVEmptyView />
  return (
    <View style={styles.list}>
      {courses.map(({ course_id: id = '', course_title }) => (
        <ChoiceBox key={id} checked={id === chosen} text={course_title} onPress={() => onChoose(id)} />
      ))}
      {!!chosen && (
        <View style={styles.confirm}>
          <KVButton
            {...testIdProps('btnConfirm')}
            customColorButton={SEARCH}
            text={t.button_confirm}
            onPress={onConfirm}
          />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { gap: 5 },
  confirm: { paddingTop: 10, paddingHorizontal: 10 },
})
