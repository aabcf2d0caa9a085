import { StyleSheet } from 'react-native'
import type { Reply } from '@/api/endpoint'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { ReasonDialog } from '@/screens/shared/form/ReasonDialog'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { teacherCancelLesson, teacherCancelStudent } from '@/tasks'
import { KVLoading } from '@/ui/KVLoading'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { useBackToClasses } from '../useBackToClasses'

/** What is called off: a lesson, or a student's place by its payment. */
type Props = { about: string[] } & (
  { lessonId: string; placeId?: undefined } | { placeId: string; lessonId?: undefined }
)

/** Calls something off, once the teacher has said why. The server's word on it leads to the teacher's classes. */
export function CancelButton({ about, lessonId, placeId }: Props) {
  const t = useStrings()
  const goBack = useBackToClasses(SCREENS.AllStudentOfClass, SCREENS.AllLessonOfStudentRegister)
  const ends = {
    success: ({ message = '' }: Reply) => showAlert(message, goBack),
    failure: showAlert,
    // The page shows what it was opened with, so only the classes can tell whether it was done.
    unanswered: (cause: string) => showAlert(cause, goBack),
  }
  const [cancelLesson, isCancelling] = useRequest(teacherCancelLesson, ends)
  const [cancelPlace, isRemoving] = useRequest(teacherCancelStudent, ends)
  const cancel = (remarks: string) =>
    placeId === undefined
      ? cancelLesson({ class_lession_id: lessonId, remarks })
      : cancelPlace({ student_course_payment_transaction_id: placeId, remarks })
  return (
    <>
      <ReasonDialog
        // A reason is never taken for another lesson's or student's.
        key={placeId ?? lessonId}
        purpose="callOff"
        about={about}
        onSubmit={cancel}
        button={ask => (
          <KVTouchable {...testIdProps('btnCancel')} style={styles.button} onPress={ask}>
            <KVText size="small" style={styles.text}>
              {t.cancel}
            </KVText>
          </KVTouchable>
        )}
      />
      <KVLoading loading={isCancelling || isRemoving} />
    </>
  )
}

const styles = StyleSheet.create({
  button: { paddingVertical: 8, paddingHorizontal: 16, borderRadius: 4, backgroundColor: COLORS.BLUE },
  text: { color: COLORS.WHITE },
})
