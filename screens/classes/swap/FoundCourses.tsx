import { StyleSheet } from 'react-native'
import type { LessonSearchRow } from '@/api/records'
import { ChoiceBox } from '@/screens/shared/form/ChoiceBox'
import { Appearing } from '@/ui/Appearing'
import { KVEmptyView } from '@/ui/KVEmptyView'

type Props = {
  courses: LessonSearchRow[]
  chosen: string
  onChoose: (courseId: string) => void
}

/** What a search for courses has brought, one of which can be taken. */
export function FoundCourses({ courses, chosen, onChoose }: Props) {
  return (
    <Appearing style={styles.list}>
      {!courses.length && <KVEmptyView />}
      {courses.map(({ course_id: id = '', course_title }) => (
        <ChoiceBox key={id} checked={id === chosen} text={course_title} onPress={() => onChoose(id)} />
      ))}
    </Appearing>
  )
}

const styles = StyleSheet.create({
  // Without any the note stands in the middle of the room that is left.
  list: { flexGrow: 1, gap: 5 },
})
