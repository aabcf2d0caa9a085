import { forTeacher, later } from '@/app/navigation/bind'
import { Placeholder } from '@/app/navigation/Placeholder'
import { CourseFormScreen } from './form/CourseFormScreen'
import { CoursePublishedScreen } from './form/CoursePublishedScreen'
import { PreviewScreen } from './form/PreviewScreen'

/** Those that stand in a tab bar. */
export const teachingTabs = {
  CreateCourse: { screen: Placeholder, initialParams: { isFirstPage: true } },
  ...later('HomeTeacher'),
}

export const teachingRoutes = {
  CreateCourseFillDetail: forTeacher(() => CourseFormScreen),
  CreateCourseTeacherSuccess: forTeacher(() => CoursePublishedScreen),
  PreviewCourseTeacher: forTeacher(() => PreviewScreen),
  ...later(
    'CourseManagementTeacher',
    'WhatIsKelvoraTeacher',
    'CourseDetailTeacher',
    'CreateCourseAccountVerification',
    'CreateCourse',
    'CreateCoursePayment',
    'CreateCourseIntroduceYourself',
    'HomeTeacher',
    'PreviewCourseDetailTeacher',
    'AdjustPriceTeacher',
    'AdjustPriceSuccessTeacher',
  ),
}
