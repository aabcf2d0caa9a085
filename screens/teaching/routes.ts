import { later } from '@/app/navigation/bind'
import { Placeholder } from '@/app/navigation/Placeholder'

/** Those that stand in a tab bar. */
export const teachingTabs = {
  CreateCourse: { screen: Placeholder, initialParams: { isFirstPage: true } },
  ...later('HomeTeacher'),
}

export const teachingRoutes = {
  ...later(
    'CreateCourseTeacherSuccess',
    'CourseManagementTeacher',
    'WhatIsKelvoraTeacher',
    'CourseDetailTeacher',
    'CreateCourseAccountVerification',
    'CreateCourse',
    'CreateCoursePayment',
    'CreateCourseIntroduceYourself',
    'CreateCourseFillDetail',
    'HomeTeacher',
    'PreviewCourseTeacher',
    'PreviewCourseDetailTeacher',
    'AdjustPriceTeacher',
    'AdjustPriceSuccessTeacher',
  ),
}
