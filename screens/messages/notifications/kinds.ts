import type { ImageSourcePropType } from 'react-native'
import type { InboxNotification } from '@/api/records'
import { NotificationKind } from '@/app/constants/codes'
import {
  IC_COURSE_INFOMATION,
  IC_COURSE_INFOMATION_STUDENT,
  IC_PAYMENT_INFOMATION,
  IC_PAYMENT_INFOMATION_STUDENT,
  IC_PROMOTION,
  IC_PROMOTION_STUDENT,
  IC_SYSTEM_ANNOUNMENT,
  IC_SYSTEM_ANNOUNMENT_STUDENT,
  IC_SYSTEM_MAINTENNANCE,
  IC_SYSTEM_MAINTENNANCE_STUDENT,
} from '@/app/constants/images'

type Kind = {
  student?: ImageSourcePropType
  teacher: ImageSourcePropType
  /** It is about a course, whose picture it shows. */
  isAboutCourse?: true
  /** It may name a course: a student then sees its picture. */
  mayNameCourse?: true
}

const kinds: Record<InboxNotification['push_group'], Kind> = {
  [NotificationKind.SYSTEM_MAINTENACE]: { student: IC_SYSTEM_MAINTENNANCE_STUDENT, teacher: IC_SYSTEM_MAINTENNANCE },
  [NotificationKind.PROMOTION]: { student: IC_PROMOTION_STUDENT, teacher: IC_PROMOTION, mayNameCourse: true },
  [NotificationKind.COURSE_INFOMATION]: {
    student: IC_COURSE_INFOMATION_STUDENT,
    teacher: IC_COURSE_INFOMATION,
    isAboutCourse: true,
    mayNameCourse: true,
  },
  [NotificationKind.PAYMENT_INFOMATION]: { student: IC_PAYMENT_INFOMATION_STUDENT, teacher: IC_PAYMENT_INFOMATION },
  [NotificationKind.SYSTEM_ANNOUMENT]: { student: IC_SYSTEM_ANNOUNMENT_STUDENT, teacher: IC_SYSTEM_ANNOUNMENT },
}
const unknown: Kind = { teacher: IC_SYSTEM_ANNOUNMENT }

export const kindOf = ({ push_group }: Pick<InboxNotification, 'push_group'>): Kind => kinds[push_group] ?? unknown
