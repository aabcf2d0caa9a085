import type { ClassKey, EnrolmentOrder } from '@/api/records'
import { ALL_LESSONS, PRIVATE_COURSE } from '@/app/constants/codes'
import type { OrderedCourse } from '@/screens/shared/coursePage/enrolment'
import type { Credits } from './credits'

/** Somebody else whom the student enrols; empty texts when it's the student. */
export type Attendee = Pick<EnrolmentOrder, 'first_name_related' | 'last_name_related' | 'phone_related'>
export const emptyAttendee: Attendee = { first_name_related: '', last_name_related: '', phone_related: '' }

/** A class, and the lesson in it or the time that was agreed on. */
export type OrderedPlace = Omit<EnrolmentOrder, keyof Attendee | 'wallet'>

type ChosenCourse = Omit<OrderedCourse, 'CourseClass'> & { CourseClass?: ClassKey[] }

export function orderedPlace(course: ChosenCourse, lessonId = ''): OrderedPlace {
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
  place: OrderedPlace,
  attendee: Attendee,
  { areSpent, amount }: Credits,
): EnrolmentOrder => ({
  ...place,
  ...attendee,
  // Somebody may have stopped typing at "12.".
  wallet: areSpent ? String(Number(amount)) : 0,
})
