import {
  IC_TEACHER_CALENDAR,
  IC_TEACHER_CHECK_IN,
  IC_TEACHER_ENROLLED_CLASSES,
  IC_TEACHER_TRANSACTION_HISTORY,
} from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { ShortcutMenu } from '@/screens/shared/page/ShortcutMenu'
import { useRole } from '@/state/roles'
import { useSlice } from '@/state/useSlice'
import { TeacherHomePage } from './TeacherHomePage'

const { CheckInTeacher, CourseCalendarTeacher, NotifyTeacher, IncomeProcessingTeacher } = SCREENS

/** The tutors' home tab. Another press on it opens the shortcuts. */
export function TeacherHomeScreen() {
  const t = useStrings()
  const { signIn } = useRole()
  const { teacher } = useSlice('auth')
  const navigation = useNavigation()

  const shortcuts = [
    { icon: IC_TEACHER_CHECK_IN, text: t.lesson_check_in, route: CheckInTeacher },
    { icon: IC_TEACHER_CALENDAR, text: t.course_calendar, route: CourseCalendarTeacher },
    { icon: IC_TEACHER_ENROLLED_CLASSES, text: t.admission_confrimation, route: NotifyTeacher },
    { icon: IC_TEACHER_TRANSACTION_HISTORY, text: t.income_paid, route: IncomeProcessingTeacher },
  ].map(({ route, ...shortcut }) => ({ ...shortcut, open: () => navigation.navigate(teacher ? route : signIn) }))

  return (
    <>
      <TeacherHomePage title={t.latest_news} button={t.list_a_class} />
      <ShortcutMenu shortcuts={shortcuts} closeTestID="btCloseTeacherHome" />
    </>
  )
}
