import type { CourseType } from '@/api/records'
import { enrolmentOrder, emptyAttendee, orderedPlace } from './enrolmentOrder'

const offered = { student_id: '201', teacher_id: '101', start_time: '2031-05-01 18:00', end_time: '2031-05-01 19:00' }
const course = { ...offered, course_class_id: 'offered', CourseClass: [{ course_class_id: 'first' }] }
const noTime = { start_time: '', end_time: '' }

test.each<[string, CourseType, lessonId: string, object]>([
  ['a whole run', '1', '', { course_class_id: 'first', class_lession_id: '', ...noTime }],
  ['the only lesson', '3', '31', { course_class_id: 'first', class_lession_id: '31', ...noTime }],
  ['a chosen lesson', '4', '47', { course_class_id: 'first', class_lession_id: '47', ...noTime }],
  ['an agreed lesson', '2', '1', { course_class_id: 'offered', class_lession_id: '', ...offered }],
])('an order for %s', (_, course_type_id, lessonId, place) => {
  const ordered = orderedPlace({ ...course, course_type_id }, lessonId)
  const friend = { first_name_related: 'Bo', last_name_related: 'Li', phone_related: '91234567' }
  const withCredits = enrolmentOrder(ordered, friend, { areSpent: true, amount: '120.', due: 180 })
  expect(withCredits).toEqual({ course_type_id, ...place, ...friend, wallet: '120' })
  const without = enrolmentOrder(ordered, emptyAttendee, { areSpent: false, amount: '', due: 300 })
  expect(without).toEqual({ course_type_id, ...place, ...emptyAttendee, wallet: 0 })
})
