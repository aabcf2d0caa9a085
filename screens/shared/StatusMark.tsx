import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native'
import { CourseClassStatus, EnrolStatus } from '@/app/constants/codes'
import { IC_CHECK_GREEN, IC_NON_START, IC_ON_GOING } from '@/app/constants/images'
import { useStrings, type TextKey } from '@/app/i18n'

/** A picture, and what it says to somebody who can't see it. */
type Mark = { picture: ImageSourcePropType; text: TextKey }
type Marks = Record<string, Mark | undefined>

const confirmed: Mark = { picture: IC_CHECK_GREEN, text: 'confirmed' }
const pending: Mark = { picture: IC_ON_GOING, text: 'pending' }
const open: Mark = { picture: IC_NON_START, text: 'onGoing' }
const cancelled: Mark = { picture: IC_NON_START, text: 'cancelled' }

const classes: Marks = {
  [CourseClassStatus.COURSE_STATUS_NON_START]: confirmed,
  [CourseClassStatus.COURSE_STATUS_FINISH]: confirmed,
  [CourseClassStatus.COURSE_STATUS_ONGOING]: confirmed,
  [CourseClassStatus.COURSE_STATUS_SUBMIT]: pending,
}
const enrolments: Marks = {
  [EnrolStatus.TYPE_COURSE_STUDENT_PAID_SUCCESS]: pending,
  [EnrolStatus.TYPE_COURSE_STUDENT_CONFIRM]: confirmed,
  [EnrolStatus.TYPE_COURSE_STUDENT_FINISH]: confirmed,
}

/** Of a teacher's class. A course that hasn't begun yet decides for all its classes. */
export const classMark = ({ status = '', course_status }: { status?: string; course_status?: string }) =>
  course_status === CourseClassStatus.COURSE_STATUS_NON_START ? open : (classes[status] ?? cancelled)

/** Of a student's enrolment. */
export const enrolmentMark = (status = '') => enrolments[status] ?? cancelled

/** The round mark that tells how a class stands. */
export function StatusMark({ mark, style }: { mark: Mark; style: StyleProp<ImageStyle> }) {
  const t = useStrings()
  return <Image source={mark.picture} role="img" aria-label={t[mark.text]} style={style} />
}
