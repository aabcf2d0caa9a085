import type { ShownClass, ShownCourse } from './shownCourse'
import { signUp, takesStudents } from './signUp'

const lessons = [
  { class_lession_id: '1', start_date: '2020-03-05', start_time: '10:00:00' },
  { class_lession_id: '2', start_date: '2999-03-05', start_time: '10:00:00' },
]
const course = (course_type_id: ShownCourse['course_type_id'], first: ShownClass = {}): ShownCourse => ({
  course_type_id,
  vacancy: '10',
  number_student_registration: 9,
  CourseClass: [{ status: '2', ClassLession: lessons, ...first }],
})
const nothing = { lessonId: '', classId: '' }

test.each([
  ['a whole course', course('1'), nothing, { leadsTo: 'enrolment', lessonId: '' }],
  ['its one lesson', course('3'), nothing, { leadsTo: 'enrolment', lessonId: '1' }],
  ['a chosen lesson', course('4'), { ...nothing, lessonId: '2' }, { leadsTo: 'enrolment', lessonId: '2' }],
  ['no lesson', course('4'), nothing, { missing: 'please_select_lesson_time' }],
  ['a lesson that is over', course('4'), { ...nothing, lessonId: '1' }, { missing: 'please_select_lesson_time' }],
  ['a chosen venue', course('2'), { ...nothing, classId: '7' }, { leadsTo: 'tutor' }],
  ['no venue', course('2'), nothing, { missing: 'please_select_class_location' }],
])('signing up for %s', (_, from, chosen, next) => expect(signUp(from, chosen)).toEqual(next))

test.each([
  ['with places', course('1'), true],
  ['without any', { ...course('1'), vacancy: 9 }, false],
  ['agreed on with the tutor', { ...course('2'), vacancy: 0 }, true],
  ['that is over', course('2', { status: '1' }), false],
  ['that is called off', course('1', { status: '3' }), false],
  ['that the student has joined', course('1', { is_register: true }), false],
  ['without a class', { ...course('1'), CourseClass: [] }, false],
])('who can join a course %s', (_, from, takes) => expect(takesStudents(from)).toBe(takes))
