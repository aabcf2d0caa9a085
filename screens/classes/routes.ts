import { forStudent, later } from '@/app/navigation/bind'
import { StudentClassesScreen } from './lists/StudentClassesScreen'

/** Those that stand in a tab bar. */
export const classesTabs = {
  CourseStudent: forStudent(() => StudentClassesScreen),
  ...later('CourseTeacher'),
}

export const classesRoutes = {
  ...classesTabs,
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
    'ViewCompleteCourseTeacher',
    'ViewCompleteCourseStudent',
    'AllStudentOfClass',
    'AllLessonOfStudentRegister',
    'SearchSwapLesson',
  ),
}
