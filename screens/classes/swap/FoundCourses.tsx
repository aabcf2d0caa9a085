import { StyleSheet } from 'react-native'
import type { LessonSearchRow } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { ChoiceBox } from '@/screens/shared/form/ChoiceBox'
import { Appearing } from '@/ui/Appearing'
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
  return (
    <Appearing style={styles.list}>
      {!courses.length && <KVEmptyView />}
      {courses.map(({ course_id: id = '', course_title }) => (
        <ChoiceBox key={id} checked={id === chosen} text={course_title} onPress={() => onChoose(id)} />
      ))}
      {!!chosen && (
        <Appearing style={styles.confirm}>
          <KVButton
            {...testIdProps('btnConfirm')}
            customColorButton={SEARCH}
            text={t.button_confirm}
            onPress={onConfirm}
          />
        </Appearing>
      )}
    </Appearing>
  )
}

const styles = StyleSheet.create({
  // Without any the note stands in the middle of the room that is left.
  list: { flexGrow: 1, gap: 5 },
  confirm: { paddingTop: 10, paddingHorizontal: 10 },
})
