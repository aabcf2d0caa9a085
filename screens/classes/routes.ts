import { later } from '@/app/navigation/bind'

/** Those that stand in a tab bar. */
export const classesTabs = {
  ...later('CourseStudent', 'CourseTeacher'),
}

export const classesRoutes = {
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
    'CourseTeacher',
    'CourseCalendarTeacherDetail',
    'CourseCalendarStudentDetail',
    'CourseStudent',
    'ItemTabCourseStudent',
    'ViewCompleteCourseTeacher',
    'ViewCompleteCourseStudent',
    'AllStudentOfClass',
    'AllLessonOfStudentRegister',
    'SearchSwapLesson',
  ),
}
