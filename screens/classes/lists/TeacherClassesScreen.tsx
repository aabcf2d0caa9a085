import type { StaticScreenProps } from '@react-navigation/native'
import { CourseClassStatus } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useMembersOnly } from '@/screens/shared/page/useMembersOnly'
import { useSlice } from '@/state/useSlice'
import {
  getListCourseClassWith3Status,
  getListCourseClassWithStatusAll,
  getListCourseClassWithStatusCancel,
} from '@/tasks'
import { ClassTabs } from './ClassTabs'
import { PurchasedPlans } from './PurchasedPlans'
import { TeacherClassList } from './TeacherClassList'
import { TutorRating } from './TutorRating'

type Opening = { params?: { initTabIndex?: number } | null } | undefined
const { COURSE_STATUS_FINISH: FINISHED, COURSE_STATUS_CANCEL: CANCELLED } = CourseClassStatus
const returnHere = { screen: SCREENS.CourseTeacher }

export const TeacherClassesScreen = ({ route }: StaticScreenProps<Opening>) =>
  useMembersOnly(returnHere) ? <TaughtClasses params={route.params?.params} /> : <ScreenFrame title={false} />

function TaughtClasses({ params }: NonNullable<Opening>) {
  const t = useStrings()
  const navigation = useNavigation()
  const { courseClassesComplete: finished } = useSlice('getListCourseClassWithStatus')
  return (
    <ClassTabs
      title={t.my_course}
      city
      params={params}
      tabs={[
        { title: t.all, testID: 'ALL', page: <All /> },
        { title: t.onGoing, testID: 'ON_GOING', page: <Ongoing /> },
        { title: t.pending, testID: 'PENDING', page: <PurchasedPlans /> },
        { title: t.cancelled, testID: 'CANCEL', page: <Cancelled /> },
      ]}
      history={{
        text: t.view_completed_teacher,
        finished,
        onPress: () => navigation.navigate(SCREENS.ViewCompleteCourseTeacher),
      }}
    />
  )
}

function All() {
  const { courseClassesAll: held } = useSlice('getListCourseClassWithStatus')
  return <TeacherClassList from={useAnswer(getListCourseClassWithStatusAll, {}, { held })} isOffered />
}
function Ongoing() {
  const { courseClasses3Status: held } = useSlice('getListCourseClassWith3Status')
  const classes = useAnswer(getListCourseClassWith3Status, {}, { held })
  const answer = classes.answer?.filter(({ status }) => status !== FINISHED)
  return <TeacherClassList from={{ ...classes, answer }} isOffered />
}
function Cancelled() {
  const { courseClassesCancel: held } = useSlice('getListCourseClassWithStatus')
  return (
    <>
      <TeacherClassList from={useAnswer(getListCourseClassWithStatusCancel, { status: CANCELLED }, { held })} />
      <TutorRating />
    </>
  )
}
