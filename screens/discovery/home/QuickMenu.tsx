import {
  IC_SCAN_SWITCH,
  IC_SEARCH_SWITCH,
  IC_STUDENT_CALENDAR,
  IC_STUDENT_ENROLLED_CLASSES,
  IC_STUDENT_NOTIFY,
  IC_STUDENT_STAMPS,
  IC_SWAP_LESSON,
} from '@/app/constants/images'
import { useStrings, type TextKey } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { ShortcutMenu, type Shortcut } from '@/screens/shared/page/ShortcutMenu'
import { useSlice } from '@/state/useSlice'

const { navigate } = NavigationService

type Entry = Omit<Shortcut, 'text'> & { text: TextKey; forVisitors?: true }
const entries: Entry[] = [
  {
    icon: IC_SWAP_LESSON,
    text: 'swap',
    testID: 'btSwapLesson',
    open: () => navigate(SCREENS.ClassSwapStudent, { params: { isSearchAllCourse: true } }),
  },
  {
    icon: IC_SEARCH_SWITCH,
    text: 'search_class',
    testID: 'btStudentSearch',
    open: () => navigate(SCREENS.SearchStudent, { params: { isFocusFreeSearch: true } }),
    forVisitors: true,
  },
  {
    icon: IC_STUDENT_CALENDAR,
    text: 'course_calendar',
    open: () => navigate(SCREENS.CourseCalendarStudent),
  },
  { icon: IC_STUDENT_NOTIFY, text: 'notification', testID: 'btNotify', open: () => navigate(SCREENS.NotifyStudent) },
  { icon: IC_SCAN_SWITCH, text: 'check_in', testID: 'btScan', open: () => navigate(SCREENS.CheckInStudent) },
  {
    icon: IC_STUDENT_ENROLLED_CLASSES,
    text: 'my_course_student',
    testID: 'btEnrollClass',
    open: () => navigate(SCREENS.CourseStudent),
  },
  { icon: IC_STUDENT_STAMPS, text: 'mySTAMP', testID: 'btMyStamps', open: () => navigate(SCREENS.MySTAMPStudent) },
]

/** Shortcuts over the home page. Most are for members. */
export function QuickMenu() {
  const t = useStrings()
  const { student } = useSlice('auth')
  const shortcuts = entries
    .filter(({ forVisitors }) => student || forVisitors)
    .map(({ text, ...entry }) => ({ ...entry, text: t[text] }))
  return <ShortcutMenu shortcuts={shortcuts} closeTestID="btCloseStudentHome" />
}
