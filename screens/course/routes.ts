import { forStudent, forTeacher, later, lazily } from '@/app/navigation/bind'
import { CourseScreen } from './detail/CourseScreen'
import { EnrolledCourseScreen } from './enrolled/EnrolledCourseScreen'
import { CardScreen } from './payment/CardScreen'
import { EnrolmentScreen } from './payment/EnrolmentScreen'
import { ClassLostScreen, PaymentFailedScreen } from './payment/NoticeScreens'
import { PaymentSuccessScreen } from './payment/PaymentSuccessScreen'
import { PlanCheckoutScreen } from './payment/PlanCheckoutScreen'
import { PaymeCheckoutScreen, PaypalCheckoutScreen } from './payment/StudentCheckoutScreens'
import { WalletWaitScreen } from './payment/WalletWaitScreen'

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
  PaymentPaypalFail: lazily(() => PaymentFailedScreen),
  LostScreen: lazily(() => ClassLostScreen),
  ...later(
    'ReviewStudent',
    'ReportACourseStudent',
    'DetailCourseDetailStudent',
    'ReportACourseStudentSuccess',
    'AllReviewStudent',
    'ReviewAClassStudent',
    'ReviewOfCourse',
    'AllReviewClass',
    'SubmitForm',
    'ReviewOfTeacher',
    'ReviewStudentSuccess',
    'ViewCV',
    'SubmitFormSuccess',
    'TutorCVDetailStudent',
  ),
}
