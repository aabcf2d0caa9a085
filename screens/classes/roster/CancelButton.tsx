import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { Reply } from '@/api/endpoint'
import { TYPE_TEACHER } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { ReasonDialog } from '@/screens/shared/form/ReasonDialog'
import { showAlert } from '@/state/alerts'
import { resetTask } from '@/state/session/goOn'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

type Props = { purpose: 'cancelLesson' | 'cancelEnrolment'; onSubmit: (reason: string) => void }

/** Calls something off, once the teacher has said why. */
export function CancelButton({ purpose, onSubmit }: Props) {
  const t = useStrings()
  const [isAsking, setAsking] = useState(false)
  return (
    <>
      <KVTouchable {...testIdProps('btnCancel')} style={styles.button} onPress={() => setAsking(true)}>
        <KVText size="small" style={styles.text}>
          {t.cancel}
        </KVText>
      </KVTouchable>
      <ReasonDialog purpose={purpose} visible={isAsking} onClose={() => setAsking(false)} onSubmit={onSubmit} />
    </>
  )
}

/** What follows: the server's word on it, then the teacher's classes. */
export const cancelled = {
  success: ({ message = '' }: Reply) => showAlert(message, () => resetTask(SCREENS.CourseTeacher, TYPE_TEACHER, null)),
  failure: showAlert,
}

const styles = StyleSheet.create({
  button: { paddingVertical: 8, paddingHorizontal: 16, borderRadius: 4, backgroundColor: COLORS.BLUE },
  text: { color: COLORS.WHITE },
})
