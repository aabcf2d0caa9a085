import type { CourseType, LessonMove } from '@/api/records'
import type { EnrolledLesson } from '@/screens/shared/place/ownLessons'
import { lessonActions } from './lessonActions'

const lesson = (id: string, marks: Partial<EnrolledLesson> = {}): EnrolledLesson => ({
  id,
  class_lession_id: id,
  course_class_id: '1',
  start_date: '2027-01-08',
  start_time: '10:00:00',
  end_time: '11:00:00',
  min_number: 1,
  registered_number: 1,
  is_checkin: false,
  ...marks,
})
const [from, to] = ['2027-01-01 10:00:00', '2027-01-08 10:00:00']
const times = { start_time_from: from, end_time_from: from, start_time_to: to, end_time_to: to }
const swap: LessonMove = { ...lesson('2'), ...times, swap_to: '2', to_class_lession_id: '2' }

test.each<[string, CourseType, string, EnrolledLesson, boolean, boolean]>([
  ['an own lesson of many', '4', '1', lesson('1', { registered: true }), true, false],
  ['a lesson of others', '4', '1', lesson('1'), false, false],
  ['one that a swap has led to', '4', '1', lesson('2', { swap_to: '2' }), true, true],
  ['an own private lesson', '2', '1', lesson('1', { registered: true }), true, false],
  ['a lesson of a whole course', '1', '1', lesson('1', { registered: true }), false, false],
  ['a swapped one of a whole course', '1', '1', lesson('2', { registered: true }), false, true],
  ['a lesson of a course without swaps', '4', '0', lesson('2', { registered: true, swap_to: '2' }), false, false],
])('what can be done with %s', (_, course_type_id, is_swap_class, row, canSwap, wasSwapped) => {
  const course = { course_type_id, is_swap_class, CourseClass: [{ ClassLessionSwapHistory: [swap] }] }
  expect(lessonActions(row, course)).toEqual({ canSwap, swap: wasSwapped ? swap : undefined })
})
