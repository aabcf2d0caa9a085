import type { ClassKey, EnrolmentOrder } from '@/api/records'
import { CourseTypeCode } from '@/app/constants/codes'
import type { OrderedCourse } from '@/screens/shared/course/enrolment'
import type { Credits } from './credits'

/** Somebody else whom the student enrols; empty texts when it's the student. */
export type Attendee = Pick<EnrolmentOrder, 'first_name_related' | 'last_name_related' | 'phone_related'>
export const nobodyElse: Attendee = { first_name_related: '', last_name_related: '', phone_related: '' }

const { PRIVATE_COURSE, REGULAR_COURSE_MULTIPLE_LESSON_ENROL_ALL_LESSON: ALL_LESSONS } = CourseTypeCode

type ChosenCourse = Omit<OrderedCourse, 'CourseClass'> & { CourseClass?: ClassKey[] }

/** The class, and the lesson or the agreed time, that the student asks for. */
export function orderedPlace(course: ChosenCourse, lessonId: string) {
  const { course_type_id, course_class_id = '', start_time = '', end_time = '', student_id, teacher_id } = course
  if (course_type_id === PRIVATE_COURSE)
    return { course_type_id, course_class_id, class_lession_id: '', start_time, end_time, student_id, teacher_id }
  return {
    course_type_id,
    course_class_id: course.CourseClass?.[0]?.course_class_id ?? '',
    class_lession_id: course_type_id === ALL_LESSONS ? '' : lessonId,
    start_time: '',
    end_time: '',
  }
}

export const enrolmentOrder = (
  place: ReturnType<typeof orderedPlace>,
  attendee: Attendee,
  { areSpent, amount }: Credits,
): EnrolmentOrder => ({ ...place, ...attendee, wallet: areSpent ? amount : 0 })
