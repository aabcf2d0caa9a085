import type { CourseDetail, CourseType, Numeric } from '@/api/records'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'

/**
 * A course to sign up for. A chat knows less of it, and adds what a student and a tutor have agreed on for a private
 * lesson.
 */
export type OrderedCourse = Partial<CourseDetail> & {
  course_type_id: CourseType
  course_class_id?: string
  code?: string
  student_id?: string
  start_time?: string
  end_time?: string
}
/** What the enrolment screen is opened with. */
export type Enrolment = {
  params: OrderedCourse
  /** The chosen lesson; empty where a course is taken as a whole. */
  courseLessonId: string
  /** The class that stamps pay for, and what it costs. */
  stamp_class_id: string
  redeem_stamp: Numeric
}

/**
 * Opens the enrolment above that of another course, which may be half filled in. A course for stamps takes stamps however
 * it was found.
 */
export function openEnrolment(params: OrderedCourse, { courseLessonId = '', ...stamps }: Partial<Enrolment> = {}) {
  const { is_redeem: takesStamps, CourseClass: classes, redeem_stamp } = params
  const { stamp_class_id, redeem_stamp: cost } = stamps
  NavigationService.push(SCREENS.RegisterCourseStudent, {
    params,
    courseLessonId,
    stamp_class_id: (takesStamps && (stamp_class_id || classes?.[0]?.course_class_id)) || '',
    redeem_stamp: (takesStamps && (cost || redeem_stamp)) || '',
  })
}
