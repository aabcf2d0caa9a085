import type { StudentClass } from '@/api/records'
import { EnrolStatus } from '@/app/constants/codes'

const { TYPE_COURSE_STUDENT_PAID_SUCCESS: PAID, TYPE_COURSE_STUDENT_CONFIRM: CONFIRMED } = EnrolStatus

/** What a student can do about a class from its card: give the place back at first, later say that it is over. */
export const actionOf = ({ status, show_button_cancel_class }: StudentClass) =>
  status === CONFIRMED ? (show_button_cancel_class ? 'cancel' : 'finish') : undefined

/** Whether the class's page starts with a way to give the place back. */
export const canLeave = (row: StudentClass) => row.status === PAID || actionOf(row) === 'cancel'
