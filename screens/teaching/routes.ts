import { forTeacher, later } from '@/app/navigation/bind'
import { Placeholder } from '@/app/navigation/Placeholder'
import { CourseFormScreen } from './form/CourseFormScreen'
import { CoursePublishedScreen } from './form/CoursePublishedScreen'
import { PreviewScreen } from './form/PreviewScreen'
import { AboutTeachingScreen } from './home/AboutTeachingScreen'
import { ManagementScreen } from './home/ManagementScreen'
import { TeacherHomeScreen } from './home/TeacherHomeScreen'

const HomeTeacher = forTeacher(() => TeacherHomeScreen)

/** Those that stand in a tab bar. */
export const teachingTabs = {
  CreateCourse: { screen: Placeholder, initialParams: { isFirstPage: true } },
  HomeTeacher,
}

export const teachingRoutes = {
  HomeTeacher,
  CreateCourseFillDetail: forTeacher(() => CourseFormScreen),
  CreateCourseTeacherSuccess: forTeacher(() => CoursePublishedScreen),
  PreviewCourseTeacher: forTeacher(() => PreviewScreen),
  WhatIsKelvoraTeacher: forTeacher(() => AboutTeachingScreen),
  CourseManagementTeacher: forTeacher(() => ManagementScreen),
  ...later(
    'CourseDetailTeacher',
    'PreviewCourseDetailTeacher',
    'AdjustPriceSuccessTeacher',
    'AdjustPriceTeacher',
    'CreateCoursePayment',
    'CreateCourseAccountVerification',
    'CreateCourseIntroduceYourself',
    'CreateCourse',
  ),
}
