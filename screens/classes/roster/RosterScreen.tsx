import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { useStrings } from '@/app/i18n'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { lessonKey, type RosterLesson } from '@/screens/shared/lessonSwap'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useRefreshControl } from '@/screens/shared/page/useRefreshControl'
import { getStudentEnrolClassLessionDetail } from '@/tasks'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { KVScrollView } from '@/ui/KVScrollView'
import { LessonBand } from './LessonBand'
import { StudentRow } from './StudentRow'

/** Who comes to one lesson, and who has moved away from it. */
export function RosterScreen({ route }: StaticScreenProps<{ params: RosterLesson }>) {
  const { params: lesson } = route.params
  const t = useStrings()
  const roster = useAnswer(getStudentEnrolClassLessionDetail, lessonKey(lesson))
  const { answer, cause, reload } = roster
  const refreshControl = useRefreshControl(reload)

  const students = answer?.student
  const section = (title: string, moved: boolean) => (
    <>
      <SectionHeading text={title} />
      {students ? (
        students
          .filter(({ swap_to }) => !!swap_to === moved)
          .map((student, position) => (
            <StudentRow key={position} lesson={lesson} student={student} onCheckedIn={reload} />
          ))
      ) : (
        <KVEmptyView bgc="transparent" style={styles.empty} />
      )}
    </>
  )

  return (
    // The lesson's own band stands also where its students couldn't be had.
    <ScreenFrame title={lesson.course_title} from={{ ...roster, answer: null }} city>
      <LessonBand lesson={lesson} onCodeShown={reload} />
      <KVScrollView refreshControl={refreshControl} style={styles.clear} contentContainerStyle={styles.content}>
        {answer && students?.length !== 0 ? (
          <>
            {section(t.students, false)}
            {section(t.is_swap_students, true)}
          </>
        ) : (
          (answer || cause) && <KVEmptyView bgc="transparent" message={answer ? '' : cause} />
        )}
      </KVScrollView>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  clear: { backgroundColor: 'transparent' },
  content: { flexGrow: 1, gap: 10, paddingVertical: 15 },
  empty: { flex: 0, paddingVertical: 30 },
})
