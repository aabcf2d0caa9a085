import { EnrolStatus } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useMembersOnly } from '@/screens/shared/page/useMembersOnly'
import { useSlice } from '@/state/useSlice'
import {
  getListCourseClassWithStatusAllStudent,
  getListCourseClassWithStatusCancelStudent,
  getListCourseClassWithStatusConfirmStudent,
  getListCourseClassWithStatusPendingStudent,
} from '@/tasks'
import { ClassTabs } from './ClassTabs'
import { StudentClassList } from './StudentClassList'

const {
  TYPE_COURSE_STUDENT_PAID_SUCCESS: PAID,
  TYPE_COURSE_STUDENT_CONFIRM: CONFIRMED,
  TYPE_COURSE_STUDENT_REJECT: REJECTED,
} = EnrolStatus
const returnHere = { screen: SCREENS.CourseStudent }

export const StudentClassesScreen = () =>
  useMembersOnly(returnHere) ? <EnrolledClasses /> : <ScreenFrame title={false} />

function EnrolledClasses() {
  const t = useStrings()
  const navigation = useNavigation()
  const { courseClassesComplete: finished } = useHeld()
  return (
    <ClassTabs
      title={t.my_course_student}
      tabs={[
        { title: t.all, testID: 'ALL', page: <All /> },
        { title: t.confirmed, testID: 'CONFIRM', page: <Confirmed /> },
        { title: t.pending, testID: 'PENDING', page: <Pending /> },
        { title: t.cancelled, testID: 'REJECT', page: <Cancelled /> },
      ]}
      history={{
        text: t.view_completed_student,
        finished,
        onPress: () => navigation.navigate(SCREENS.ViewCompleteCourseStudent),
      }}
    />
  )
}

const useHeld = () => useSlice('getListCourseClassWithStatusStudent')

function All() {
  const { courseClassesAll: held } = useHeld()
  return <StudentClassList from={useAnswer(getListCourseClassWithStatusAllStudent, {}, { held })} isOverview />
}
function Confirmed() {
  const { courseClassesConfirm: held } = useHeld()
  const asked = { status: CONFIRMED }
  return <StudentClassList from={useAnswer(getListCourseClassWithStatusConfirmStudent, asked, { held })} />
}
function Pending() {
  const { courseClassesPending: held } = useHeld()
  const asked = { status: PAID }
  return <StudentClassList from={useAnswer(getListCourseClassWithStatusPendingStudent, asked, { held })} isPending />
}
function Cancelled() {
  const { courseClassesCancel: held } = useHeld()
  const asked = { status: REJECTED }
  return <StudentClassList from={useAnswer(getListCourseClassWithStatusCancelStudent, asked, { held })} />
}
