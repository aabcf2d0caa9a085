import { forStudent, forTeacher } from '@/screens/shared/bind'
import { DayScreen } from './calendar/DayScreen'
import { MonthScreen } from './calendar/MonthScreen'
import { CheckedInScreen } from './checkIn/CheckedInScreen'
import { ScannerScreen } from './checkIn/ScannerScreen'
import { TodayLessonsScreen } from './checkIn/TodayLessonsScreen'
import { FinishedClassesStudent, FinishedClassesTeacher } from './lists/FinishedClassesScreens'
import { StudentClassesScreen } from './lists/StudentClassesScreen'
import { TeacherClassesScreen } from './lists/TeacherClassesScreen'
import { RosterScreen } from './roster/RosterScreen'
import { StudentEnrolmentScreen } from './roster/StudentEnrolmentScreen'
import { DeclineSignUpScreen } from './signUp/DeclineSignUpScreen'
import { SignUpDeclinedScreen } from './signUp/SignUpDeclinedScreen'
import { OfferSwapScreen } from './swap/OfferSwapScreen'
import { OfferTimeScreen } from './swap/OfferTimeScreen'
import { SearchTargetScreen } from './swap/SearchTargetScreen'
import { SwapDoneScreen } from './swap/SwapDoneScreen'
import { SwapHistoryScreen } from './swap/SwapHistoryScreen'
import { SwapLessonScreen } from './swap/SwapLessonScreen'
import { SwappedLessonScreen } from './swap/SwappedLessonScreen'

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
  ClassSwapTeacherV2: forTeacher(() => OfferSwapScreen),
  SearchSwapLesson: forTeacher(() => SearchTargetScreen),
  ClassSwapStudent: forStudent(() => SwapLessonScreen),
  SwapLessonSuccessStudent: forStudent(() => SwapDoneScreen),
  SwappedLessonDetailStudent: forStudent(() => SwappedLessonScreen),
  ClassSwapHistoryTeacher: forTeacher(() => SwapHistoryScreen),
  ClassSwapHistoryStudent: forStudent(() => SwapHistoryScreen),
  ClassSwapTeacher: forTeacher(() => OfferTimeScreen),
  DeclineSignUpRequestTeacher: forTeacher(() => DeclineSignUpScreen),
  DeclineSignUpRequestTeacherStepTwo: forTeacher(() => SignUpDeclinedScreen),
}
