import { useState } from 'react'
import type { CheckedIn } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { QrScanner } from '@/app/platform/qrScanner'
import { SCREENS } from '@/app/stack/routeNames'
import { useIsShown } from '@/app/stack/useIsShown'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { showAlert } from '@/state/alerts'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { checkInLesson } from '@/tasks'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { readCheckInCode } from './readCheckInCode'

/** The student checks in to a lesson by the code on the teacher's phone. */
export function ScannerScreen() {
  const t = useStrings()
  const navigation = useNavigation()
  const isShown = useIsShown()
  const { student, idStudent } = useSlice('auth')

  const [isResting, setResting] = useState(false)

  const tell = (is_checkIn: boolean, checkedIn?: CheckedIn) => {
    // Under a page that was opened meanwhile the outcome waits in the scanner's place.
    const open = isShown ? navigation.navigate : navigation.replace
    open(SCREENS.CheckInSuccess, { params: { ...checkedIn, is_checkIn } })
  }
  const fail = () => tell(false)
  const [checkIn, loading] = useRequest(checkInLesson, {
    success: ({ params }) => tell(true, params),
    failure: fail,
    unanswered() {
      setResting(true)
      showAlert(t.scan_again, () => setResting(false))
    },
  })
  const read = (text: string) => {
    if (!student) return
    const lesson = readCheckInCode(text)
    if (!lesson) return fail()
    checkIn({ ...lesson, student_id: idStudent, status: '1' })
  }
  return (
    <ScreenFrame title={t.check_in} loading={loading} flush>
      <QrScanner active={isShown && !isResting} onCode={read} refused={<KVEmptyView message={t.camera_refused} />} />
    </ScreenFrame>
  )
}
