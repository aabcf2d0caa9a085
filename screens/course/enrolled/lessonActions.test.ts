import type { CourseType, LessonMove } from '@/api/records'
import { lessonActions, lessonsOf, lessonToLeave, type EnrolledLesson } from './lessonActions'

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

/** A swap from the first day to the second; "*" is a time that was made for it. */
const move = (from: string, to: string): LessonMove => ({
  ...swap,
  to_class_lession_id: to,
  start_time_from: `2027-01-0${from[0]} 10:00:00`,
  start_time_to: `2027-01-0${to[0]} 10:00:00`,
})
test.each([
  ['into a lesson of the class', [move('1', '2')], []],
  ['into a time of its own', [move('1', '5*')], ['5*']],
  ['twice', [move('1', '5*'), move('5*', '6*')], ['6*']],
  ['to and fro', [move('1', '5*'), move('5*', '1'), move('1', '5*')], ['5*']],
])('after a swap %s each lesson stands there once', (_, ClassLessionSwapHistory, made) => {
  const classes = [{ ClassLession: [lesson('1'), lesson('2')], ClassLessionSwapHistory }]
  const listed = lessonsOf({ CourseClass: classes }).map(
    ({ to_class_lession_id, class_lession_id }) => to_class_lession_id ?? class_lession_id,
  )
  expect(listed).toEqual(['1', '2', ...made])
})

test.each([
  ['the chosen one', '3', '1', '3'],
  ['the opened one beside a chosen lesson of others', '2', '1', '1'],
  ['the first where none was opened', '', undefined, '1'],
  ['none once the opened one has gone', '', '4', undefined],
])('a student gives back %s', (_, chosen, opened, expected) => {
  const ClassLession = [lesson('1', { registered: true }), lesson('2'), lesson('3', { registered: true })]
  expect(lessonToLeave({ CourseClass: [{ ClassLession }] }, chosen, opened)?.id).toBe(expected)
})
