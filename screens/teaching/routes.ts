import { forTeacher } from '@/screens/shared/bind'
import { ClassScreen } from './class/ClassScreen'
import { ClassSummaryScreen } from './class/ClassSummaryScreen'
import { PriceAdjustedScreen } from './class/PriceAdjustedScreen'
import { PriceScreen } from './class/PriceScreen'
import { CourseFormScreen } from './form/CourseFormScreen'
import { CoursePublishedScreen } from './form/CoursePublishedScreen'
import { PreviewScreen } from './form/PreviewScreen'
import { AboutTeachingScreen } from './home/AboutTeachingScreen'
import { ManagementScreen } from './home/ManagementScreen'
import { TeacherHomeScreen } from './home/TeacherHomeScreen'
import { CourseTypeScreen } from './plan/CourseTypeScreen'
import { PlanPaymentScreen } from './plan/PlanPaymentScreen'
import { AccountVerificationScreen } from './verification/AccountVerificationScreen'
import { FirstResumeScreen } from './verification/FirstResumeScreen'

const CreateCourse = forTeacher(() => CourseTypeScreen)
const HomeTeacher = forTeacher(() => TeacherHomeScreen)

/** Those that stand in a tab bar. */
export const teachingTabs = {
  CreateCourse: { screen: CreateCourse, initialParams: { isFirstPage: true } },
  HomeTeacher,
}

export const teachingRoutes = {
  CreateCourse,
  HomeTeacher,
  CreateCoursePayment: forTeacher(() => PlanPaymentScreen),
  CreateCourseAccountVerification: forTeacher(() => AccountVerificationScreen),
  CreateCourseIntroduceYourself: forTeacher(() => FirstResumeScreen),
  CreateCourseFillDetail: forTeacher(() => CourseFormScreen),
  CreateCourseTeacherSuccess: forTeacher(() => CoursePublishedScreen),
  PreviewCourseTeacher: forTeacher(() => PreviewScreen),
  CourseDetailTeacher: forTeacher(() => ClassScreen),
  PreviewCourseDetailTeacher: forTeacher(() => ClassSummaryScreen),
  AdjustPriceTeacher: forTeacher(() => PriceScreen),
  AdjustPriceSuccessTeacher: forTeacher(() => PriceAdjustedScreen),
  WhatIsKelvoraTeacher: forTeacher(() => AboutTeachingScreen),
  CourseManagementTeacher: forTeacher(() => ManagementScreen),
}
