import dayjs from 'dayjs'
import type { EnrolmentStatus } from '@/api/records'
import { EnrolStatus } from '@/app/constants/codes'

/** Till its last minute a lesson can be moved for a student who hasn't finished the course. */
export const canMove = ({ end_time }: { end_time: string }, status: EnrolmentStatus, now: string) =>
  status !== EnrolStatus.TYPE_COURSE_STUDENT_FINISH && dayjs(end_time).isAfter(now, 'minute')
