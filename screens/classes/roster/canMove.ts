import type { EnrolmentStatus } from '@/api/records'
import { EnrolStatus } from '@/app/constants/codes'
import { isOver } from '@/app/rules/moments'

/** Till its last minute a lesson can be moved for a student who hasn't finished the course. */
export const canMove = (lesson: { end_time?: string }, status: EnrolmentStatus, now: string) =>
  status !== EnrolStatus.TYPE_COURSE_STUDENT_FINISH && !isOver(lesson, now)
