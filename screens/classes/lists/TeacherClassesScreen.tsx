import type { StaticScreenProps } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { CourseClassStatus } from '@/app/constants/codes'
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
import { updateCourseDetails } from '@/tasks/accounts'
import {
  getListCourseClassWith3Status,
  getListCourseClassWithStatusAll,
  getListCourseClassWithStatusCancel,
  getTeacherCancelNumberLate,
  teacherCancelClass,
} from '@/tasks/classes'
import { checkExistPaymentMethod, createCourse, getListResumes, getStatusPurchasePlanDetail } from '@/tasks/money'
import { ClassTabs } from './ClassTabs'
import { PurchasedPlans } from './PurchasedPlans'
import { TeacherClassList } from './TeacherClassList'
import { TutorRating } from './TutorRating'

type Opening = { params?: { initTabIndex?: number } | null } | undefined
const { COURSE_STATUS_FINISH: FINISHED, COURSE_STATUS_CANCEL: CANCELLED } = CourseClassStatus
const returnHere = { screen: SCREENS.CourseTeacher }
const changedBy = [teacherCancelClass, createCourse, updateCourseDetails].map(({ types }) => types.SUCCESS)
const told = { failure: showAlert }

export const TeacherClassesScreen = ({ route }: StaticScreenProps<Opening>) =>
  useMembersOnly(returnHere) ? <TaughtClasses params={route.params?.params} /> : <ScreenFrame />

function TaughtClasses({ params }: NonNullable<Opening>) {
  const t = useStrings()
  const { type } = useRole()
  const base = useBaseRequest()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const held = useSlice('getListCourseClassWithStatus')
  const ongoing = useSlice('getListCourseClassWith3Status')
  const all = useHeldList(held.courseClassesAll, getListCourseClassWithStatusAll)
  const begun = useHeldList(ongoing.courseClasses3Status, getListCourseClassWith3Status)
  const cancelled = useHeldList(held.courseClassesCancel, getListCourseClassWithStatusCancel)
  const loading = [
    held,
    ongoing,
    useSlice('getTeacherCancelNumberLate'),
    useSlice('getStatusPurchasePlanDetail'),
    // A plan's button leads on by these.
    useSlice('checkExistPaymentMethod'),
    useSlice('getListResumes'),
  ].some(slice => slice.loading)

  const askAll = useRequest(getListCourseClassWithStatusAll, told)
  const askOngoing = useRequest(getListCourseClassWith3Status, told)
  const askPlans = useRequest(getStatusPurchasePlanDetail, told)
  const askCancelled = useRequest(getListCourseClassWithStatusCancel, told)

  return (
    <ClassTabs
      title={t.my_course}
      loading={loading}
      city
      params={params}
      changedBy={changedBy}
      tabs={[
        {
          title: t.all,
          testID: 'ALL',
          load: () => askAll({ ...base(type), type }, type),
          page: reload => <TeacherClassList rows={all} reload={reload} isOffered />,
        },
        {
          title: t.onGoing,
          testID: 'ON_GOING',
          load: () => askOngoing(base(type), type),
          page: reload => (
            <TeacherClassList rows={begun?.filter(({ status }) => status !== FINISHED)} reload={reload} isOffered />
          ),
        },
        {
          title: t.pending,
          testID: 'PENDING',
          load() {
            askPlans(base(type), type)
            dispatch(checkExistPaymentMethod(base(type), type))
            dispatch(getListResumes(base(type), type))
          },
          page: reload => <PurchasedPlans reload={reload} />,
        },
        {
          title: t.cancelled,
          testID: 'CANCEL',
          load() {
            askCancelled({ ...base(type), type, status: CANCELLED }, type)
            dispatch(getTeacherCancelNumberLate(base(type), type))
          },
          page: reload => (
            <>
              <TeacherClassList rows={cancelled} reload={reload} />
              <TutorRating />
            </>
          ),
        },
      ]}
      history={{
        text: t.view_completed_teacher,
        finished: held.courseClassesComplete,
        onPress: () => navigation.navigate(SCREENS.ViewCompleteCourseTeacher),
      }}
    />
  )
}
