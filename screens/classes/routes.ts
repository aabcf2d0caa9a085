import { forStudent, forTeacher, later } from '@/app/navigation/bind'
import { DayScreen } from './calendar/DayScreen'
import { MonthScreen } from './calendar/MonthScreen'
import { FinishedClassesStudent, FinishedClassesTeacher } from './lists/FinishedClassesScreens'
import { StudentClassesScreen } from './lists/StudentClassesScreen'
import { TeacherClassesScreen } from './lists/TeacherClassesScreen'
import { CheckedInScreen } from './roster/CheckedInScreen'
import { RosterScreen } from './roster/RosterScreen'
import { ScannerScreen } from './roster/ScannerScreen'
import { StudentEnrolmentScreen } from './roster/StudentEnrolmentScreen'
import { TodayLessonsScreen } from './roster/TodayLessonsScreen'

/** Those that stand in a tab bar. */
export const classesTabs = {
  CourseStudent: forStudent(() => StudentClassesScreen),
  CourseTeacher: forTeacher(() => TeacherClassesScreen),
}

export const classesRoutes = {
  ...classesTabs,
  CourseCalendarTeacher: forTeacher(() => MonthScreen),
  CourseCalendarStudent: forStudent(() => MonthScreen),
  CourseCalendarTeacherDetail: forTeacher(() => DayScreen),
  CourseCalendarStudentDetail: forStudent(() => DayScreen),
  ViewCompleteCourseTeacher: forTeacher(() => FinishedClassesTeacher),
  ViewCompleteCourseStudent: forStudent(() => FinishedClassesStudent),
  CheckInTeacher: forTeacher(() => TodayLessonsScreen),
  CheckInStudent: forStudent(() => ScannerScreen),
  CheckInSuccess: forStudent(() => CheckedInScreen),
  AllStudentOfClass: forTeacher(() => RosterScreen),
  AllLessonOfStudentRegister: forTeacher(() => StudentEnrolmentScreen),
  ...later(
    'DeclineSignUpRequestTeacher',
    'ClassSwapTeacher',
    'ClassSwapTeacherV2',
    'ClassSwapStudent',
    'SwapLessonSuccessStudent',
    'SwappedLessonDetailStudent',
    'ClassSwapHistoryTeacher',
    'ClassSwapHistoryStudent',
    'DeclineSignUpRequestTeacherStepTwo',
    'ItemTabCourseStudent',
    'SearchSwapLesson',
  ),
}
