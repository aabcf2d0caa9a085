import { forStudent, forTeacher, later } from '@/app/navigation/bind'
import { FinishedClassesStudent, FinishedClassesTeacher } from './lists/FinishedClassesScreens'
import { StudentClassesScreen } from './lists/StudentClassesScreen'
import { TeacherClassesScreen } from './lists/TeacherClassesScreen'

/** Those that stand in a tab bar. */
export const classesTabs = {
  CourseStudent: forStudent(() => StudentClassesScreen),
  CourseTeacher: forTeacher(() => TeacherClassesScreen),
}

export const classesRoutes = {
  ...classesTabs,
  ViewCompleteCourseTeacher: forTeacher(() => FinishedClassesTeacher),
  ViewCompleteCourseStudent: forStudent(() => FinishedClassesStudent),
  ...later(
    'CheckInStudent',
    'CheckInTeacher',
    'CheckInSuccess',
    'DeclineSignUpRequestTeacher',
    'CourseCalendarTeacher',
    'CourseCalendarStudent',
    'ClassSwapTeacher',
    'ClassSwapTeacherV2',
    'ClassSwapStudent',
    'SwapLessonSuccessStudent',
    'SwappedLessonDetailStudent',
    'ClassSwapHistoryTeacher',
    'ClassSwapHistoryStudent',
    'DeclineSignUpRequestTeacherStepTwo',
    'CourseCalendarTeacherDetail',
    'CourseCalendarStudentDetail',
    'ItemTabCourseStudent',
    'AllStudentOfClass',
    'AllLessonOfStudentRegister',
    'SearchSwapLesson',
  ),
}
