import { forEither, forStudent, forTeacher } from '@/screens/shared/bind'
import { CourseScreen } from './detail/CourseScreen'
import { CourseTextsScreen } from './detail/CourseTextsScreen'
import { EnrolledCourseScreen } from './enrolled/EnrolledCourseScreen'
import { CardScreen } from './payment/CardScreen'
import { EnrolmentScreen } from './payment/EnrolmentScreen'
import { ClassLostScreen, PaymentFailedScreen } from './payment/NoticeScreens'
import { PaymentSuccessScreen } from './payment/PaymentSuccessScreen'
import { PlanCheckoutScreen } from './payment/PlanCheckoutScreen'
import { PaymeCheckoutScreen, PaypalCheckoutScreen } from './payment/StudentCheckoutScreens'
import { WalletWaitScreen } from './payment/WalletWaitScreen'
import { CourseRatingScreen } from './ratings/CourseRatingScreen'
import { CourseReviewsScreen } from './ratings/CourseReviewsScreen'
import { TutorRatingScreen } from './ratings/TutorRatingScreen'
import { ReportedScreen } from './report/ReportedScreen'
import { ReportScreen } from './report/ReportScreen'
import { CourseRequestScreen } from './request/CourseRequestScreen'
import { RequestedScreen } from './request/RequestedScreen'
import { TutorResumeScreen } from './resume/TutorResumeScreen'
import { OwnReviewsScreen } from './reviews/OwnReviewsScreen'
import { ReviewableClassesScreen } from './reviews/ReviewableClassesScreen'
import { ReviewSavedScreen } from './reviews/ReviewSavedScreen'
import { ReviewScreen } from './reviews/ReviewScreen'

export const courseRoutes = {
  CourseDetailStudent: forStudent(() => CourseScreen),
  RegisterCourseStudent: forStudent(() => EnrolmentScreen),
  CourseSwapDetailStudent: forStudent(() => EnrolledCourseScreen),
  CardFormScreen: forStudent(() => CardScreen),
  RegisterLoadingStudent: forStudent(() => WalletWaitScreen),
  PaymentPaypalStudent: forStudent(() => PaypalCheckoutScreen),
  PaymentPaymeStudent: forStudent(() => PaymeCheckoutScreen),
  PaymentPaypal: forTeacher(() => PlanCheckoutScreen),
  PaymentStudentSuccess: forStudent(() => PaymentSuccessScreen),
  PaymentPaypalFail: forEither(() => PaymentFailedScreen),
  LostScreen: forEither(() => ClassLostScreen),
  DetailCourseDetailStudent: forStudent(() => CourseTextsScreen),
  ReviewOfTeacher: forStudent(() => TutorRatingScreen),
  ReviewOfCourse: forStudent(() => CourseRatingScreen),
  AllReviewClass: forStudent(() => CourseReviewsScreen),
  ReviewStudent: forStudent(() => ReviewableClassesScreen),
  ReviewAClassStudent: forStudent(() => ReviewScreen),
  ReviewStudentSuccess: forStudent(() => ReviewSavedScreen),
  AllReviewStudent: forStudent(() => OwnReviewsScreen),
  ViewCV: forStudent(() => TutorResumeScreen),
  TutorCVDetailStudent: forStudent(() => TutorResumeScreen),
  ReportACourseStudent: forStudent(() => ReportScreen),
  ReportACourseStudentSuccess: forStudent(() => ReportedScreen),
  SubmitForm: forStudent(() => CourseRequestScreen),
  SubmitFormSuccess: forStudent(() => RequestedScreen),
}
