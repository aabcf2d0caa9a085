import { EnrolStatus } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { ScreenFrame } from '@/screens/shared/ScreenFrame'
import { useHeldList } from '@/screens/shared/useHeldList'
import { useMembersOnly } from '@/screens/shared/useMembersOnly'
import { showAlert } from '@/state/alerts'
import { useBaseRequest } from '@/state/baseRequest'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import * as classes from '@/tasks/classes'
import { ClassTabs } from './ClassTabs'
import { StudentClassList } from './StudentClassList'

const {
  TYPE_COURSE_STUDENT_PAID_SUCCESS: PAID,
  TYPE_COURSE_STUDENT_CONFIRM: CONFIRMED,
  TYPE_COURSE_STUDENT_REJECT: REJECTED,
} = EnrolStatus
const returnHere = { screen: SCREENS.CourseStudent }
const changedBy = [classes.finishClass.types.SUCCESS, classes.studentCancelClass.types.SUCCESS]
const told = { failure: showAlert }

export const StudentClassesScreen = () => (useMembersOnly(returnHere) ? <EnrolledClasses /> : <ScreenFrame />)

function EnrolledClasses() {
  const t = useStrings()
  const { type } = useRole()
  const base = useBaseRequest()
  const navigation = useNavigation()
  const { loading, ...held } = useSlice('getListCourseClassWithStatusStudent')
  const all = useHeldList(held.courseClassesAll, classes.getListCourseClassWithStatusAllStudent)
  const confirmed = useHeldList(held.courseClassesConfirm, classes.getListCourseClassWithStatusConfirmStudent)
  const pending = useHeldList(held.courseClassesPending, classes.getListCourseClassWithStatusPendingStudent)
  const cancelled = useHeldList(held.courseClassesCancel, classes.getListCourseClassWithStatusCancelStudent)
  const { loading: finishing } = useSlice('finishClass')
  const { loading: cancelling } = useSlice('studentCancelClass')

  const askAll = useRequest(classes.getListCourseClassWithStatusAllStudent, told)
  const askConfirmed = useRequest(classes.getListCourseClassWithStatusConfirmStudent, told)
  const askPending = useRequest(classes.getListCourseClassWithStatusPendingStudent, told)
  const askCancelled = useRequest(classes.getListCourseClassWithStatusCancelStudent, told)

  return (
    <ClassTabs
      title={t.my_course_student}
      loading={loading || finishing || cancelling}
      loadedOnReturn={0}
      changedBy={changedBy}
      tabs={[
        {
          title: t.all,
          testID: 'ALL',
          load: () => askAll({ ...base(type), type }, type),
          page: reload => <StudentClassList rows={all} reload={reload} isOverview />,
        },
        {
          title: t.confirmed,
          testID: 'CONFIRM',
          load: () => askConfirmed({ ...base(type), type, status: CONFIRMED }, type),
          page: reload => <StudentClassList rows={confirmed} reload={reload} />,
        },
        {
          title: t.pending,
          testID: 'PENDING',
          load: () => askPending({ ...base(type), type, status: PAID }, type),
          page: reload => <StudentClassList rows={pending} reload={reload} isPending />,
        },
        {
          title: t.cancelled,
          testID: 'REJECT',
          load: () => askCancelled({ ...base(type), type, status: REJECTED }, type),
          page: reload => <StudentClassList rows={cancelled} reload={reload} />,
        },
      ]}
      history={{
        text: t.view_completed_student,
        finished: held.courseClassesComplete,
        onPress: () => navigation.navigate(SCREENS.ViewCompleteCourseStudent),
      }}
    />
  )
}
