import type { ImageSourcePropType } from 'react-native'
import { CourseClassStatus, EnrolStatus } from '@/app/constants/codes'
import { IC_CHECK_GREEN, IC_NON_START, IC_ON_GOING } from '@/app/constants/images'

type Icons = Record<string, ImageSourcePropType | undefined>
const classes: Icons = {
  [CourseClassStatus.COURSE_STATUS_NON_START]: IC_CHECK_GREEN,
  [CourseClassStatus.COURSE_STATUS_FINISH]: IC_CHECK_GREEN,
  [CourseClassStatus.COURSE_STATUS_ONGOING]: IC_CHECK_GREEN,
  [CourseClassStatus.COURSE_STATUS_SUBMIT]: IC_ON_GOING,
}
const enrolments: Icons = {
  [EnrolStatus.TYPE_COURSE_STUDENT_PAID_SUCCESS]: IC_ON_GOING,
  [EnrolStatus.TYPE_COURSE_STUDENT_CONFIRM]: IC_CHECK_GREEN,
  [EnrolStatus.TYPE_COURSE_STUDENT_FINISH]: IC_CHECK_GREEN,
}

/** The round mark on a teacher's class. A course that isn't open yet decides for all its classes. */
export const classIcon = ({ status = '', course_status }: { status?: string; course_status?: string }) =>
  (course_status !== CourseClassStatus.COURSE_STATUS_NON_START && classes[status]) || IC_NON_START

/** The same mark on a student's enrolment. */
export const enrolmentIcon = (status = '') => enrolments[status] ?? IC_NON_START
