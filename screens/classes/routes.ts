import { forStudent, forTeacher, later } from '@/app/navigation/bind'
import { StudentClassesScreen } from './lists/StudentClassesScreen'
import { TeacherClassesScreen } from './lists/TeacherClassesScreen'

/** Those that stand in a tab bar. */
export const classesTabs = {
  CourseStudent: forStudent(() => StudentClassesScreen),
  CourseTeacher: forTeacher(() => TeacherClassesScreen),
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
