/** Codes that the server and the app exchange. */

export const CourseTypeCode = {
  REGULAR_COURSE_MULTIPLE_LESSON_ENROL_ALL_LESSON: '1',
  PRIVATE_COURSE: '2',
  REGULAR_COURSE_ENROL_SINGLE_LESSON_ONE_TIMES_LOTS: '3',
  REGULAR_COURSE_ENROL_SINGLE_OF_ANY_LESSON_MULTIPLE_TIMES_LOTS: '4',
} as const
/** The types of courses, named by what a student signs up for. */
export const {
  REGULAR_COURSE_MULTIPLE_LESSON_ENROL_ALL_LESSON: ALL_LESSONS,
  PRIVATE_COURSE,
  REGULAR_COURSE_ENROL_SINGLE_LESSON_ONE_TIMES_LOTS: ONE_LESSON,
  REGULAR_COURSE_ENROL_SINGLE_OF_ANY_LESSON_MULTIPLE_TIMES_LOTS: ANY_LESSON,
} = CourseTypeCode

export const CourseClassStatus = {
  COURSE_STATUS_NON_START: '0',
  COURSE_STATUS_FINISH: '1',
  COURSE_STATUS_ONGOING: '2',
  COURSE_STATUS_CANCEL: '3',
  COURSE_STATUS_SUBMIT: '4',
} as const

export const EnrolStatus = {
  TYPE_COURSE_STUDENT_PAID_FAIL: '0',
  TYPE_COURSE_STUDENT_PAID_SUCCESS: '1',
  TYPE_COURSE_STUDENT_PROCESSING: '2',
  TYPE_COURSE_STUDENT_CONFIRM: '3',
  TYPE_COURSE_STUDENT_REJECT: '4',
  TYPE_COURSE_STUDENT_GOT_KICK: '6',
  TYPE_COURSE_STUDENT_FINISH: '7',
  TYPE_COURSE_STUDENT_CANCEL: '8',
} as const

/** Whether a student's sign-up is confirmed at once or by the tutor. */
export const ApproveMethodId = { AUTO_APPROVE: 1, MANUAL_APPROVE: 2 } as const

/** The server's ids of payment methods. */
export const PaymentMethodId = { BANK: '1', PAYME: '2', PAYPAL: '3', STRIPE: '4' } as const
export type PaymentMethodId = (typeof PaymentMethodId)[keyof typeof PaymentMethodId]
/** By these words an enrolment's checkout chooses among the server's payments; never to be mixed with the ids. */
export const EnrolPaymentType = { PAYME: 'PAYME', PAYPAL: 'PAYPAL', STRIPE: 'STRIPE' } as const
export type EnrolPaymentType = keyof typeof EnrolPaymentType
/** Which payments a history asks for. */
export const PaymentOutcome = { PAID_SUCCESS: '1', PAID_FAIL: '0' } as const
export type PaymentOutcome = (typeof PaymentOutcome)[keyof typeof PaymentOutcome]

export const TYPE_STUDENT = '1'
export const TYPE_TEACHER = '2'
export type RoleCode = typeof TYPE_STUDENT | typeof TYPE_TEACHER

export const ENG = 'eng'
export const ZHO = 'zho'
export type LanguageCode = typeof ENG | typeof ZHO

/** What a notification is about. */
export const NotificationKind = {
  SYSTEM_MAINTENACE: 1,
  PROMOTION: 2,
  COURSE_INFOMATION: 3,
  PAYMENT_INFOMATION: 4,
  SYSTEM_ANNOUMENT: 5,
} as const

/** How a tutor answers the sign-up that a notification brings. */
export const ACCEPT_STUDENT_NOTIFICATION = '1'
export const DECLINE_STUDENT_NOTIFICATION = '2'

/** Picture shapes in a record's `image` list. */
export const TYPE_AVATAR = '1'
export const TYPE_BBR = '2'
export const IMAGE_4_3 = '3'
export const IMAGE_16_9 = '4'

/** The kinds of terms. */
export const TC_REGISTER_ACCOUNT = '1'
export const TC_CREATE_COURSE = '2'
export const TC_REGISTER_COURSE = '3'
export const TC_TEACHER_SETTING = '4'
export const TC_STUDENT_SETTING = '5'
