import { CourseClassStatus } from '@/app/constants/codes'
import type { TextKey } from '@/app/i18n'
import { eng } from '@/app/i18n/eng'
import type { ShownClass, ShownCourse } from './shownCourse'
import { lessonNote, obstacleTo, offersPlace, signUp, startNote, type Wish } from './signUp'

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
const noLessons = { ClassLession: undefined }

test.each([
  ['a whole course', course('1'), nothing, { leadsTo: 'enrolment', lessonId: '' }],
  ['its one lesson', course('3'), nothing, { leadsTo: 'enrolment', lessonId: '1' }],
  ['a chosen lesson', course('4'), { ...nothing, lessonId: '2' }, { leadsTo: 'enrolment', lessonId: '2' }],
  ['no lesson', course('4'), nothing, { missing: 'please_select_lesson_time' }],
  ['no lesson where none is listed', course('4', noLessons), nothing, { missing: 'please_select_lesson_time' }],
  [
    'the same for stamps',
    { ...course('4', noLessons), is_redeem: true },
    nothing,
    { leadsTo: 'enrolment', lessonId: '' },
  ],
  ['a lesson that is over', course('4'), { ...nothing, lessonId: '1' }, { missing: 'please_select_lesson_time' }],
  ['a chosen venue', course('2', { value: '7' }), { ...nothing, classId: '7' }, { leadsTo: 'tutor' }],
  [
    'a venue that was called off since',
    course('2', { value: '7', status: CourseClassStatus.COURSE_STATUS_CANCEL }),
    { ...nothing, classId: '7' },
    { missing: 'please_select_class_location' },
  ],
  ['no venue', course('2'), nothing, { missing: 'please_select_class_location' }],
])('signing up for %s', (_, from, chosen, next) => expect(signUp(from, chosen)).toEqual(next))

const NOW = '2027-01-02 09:00'
const full = { vacancy: 9 }
const agreed = (end: string) => ({ start_time: '2027-01-02 08:00:00', end_time: `2027-01-02 ${end}` })
const begun = lessons.slice(0, 1)
const own = [{ ...lessons[1], registered: true }]
const others = { isForOther: true }

test.each<[string, ShownCourse, Wish, TextKey | undefined]>([
  ['that runs, as a whole', course('1'), {}, undefined],
  ['whose last lesson has begun', course('1', { ClassLession: begun }), {}, 'sign_up_closed'],
  ['whose one lesson has begun', course('3', { ClassLession: begun }), {}, 'sign_up_closed'],
  ['by a lesson to come', course('4'), { class_lession_id: '2' }, undefined],
  ['by a lesson that has begun', course('4'), { class_lession_id: '1' }, 'sign_up_closed'],
  ['by the same, whose id is a number', course('4'), JSON.parse('{"class_lession_id":1}'), 'sign_up_closed'],
  ['by one more lesson', course('4', { is_register: true }), { class_lession_id: '2' }, undefined],
  ['by a lesson that a child may have', course('4', { ClassLession: own }), { class_lession_id: '2' }, undefined],
  ['by a lesson that is listed no longer', course('4'), { class_lession_id: '3' }, undefined],
  ['whose lessons are unknown', course('1', noLessons), {}, undefined],
  ['that is over', course('2', { status: '1' }), {}, 'sign_up_closed'],
  [
    'with one of two venues called off',
    { ...course('2'), CourseClass: [{ status: '3' }, { status: '2' }] },
    {},
    undefined,
  ],
  ['that is called off', course('1', { status: '3' }), {}, 'sign_up_closed'],
  ['that awaits its approval', course('1', { status: '4' }), {}, undefined],
  ['whose class is unknown', { ...course('1'), CourseClass: undefined }, {}, undefined],
  ['without places, which the server counts', { ...course('1'), ...full }, {}, undefined],
  ['agreed on with the tutor', course('2', { ClassLession: [] }), {}, undefined],
  ['that the student has joined', { ...course('1', { is_register: true }), ...full }, {}, 'signed_up'],
  ['for a child, too', course('1', { is_register: true }), others, undefined],
  ['at an agreed time that has come', { course_type_id: '2' }, agreed('09:01:00'), undefined],
  ['at an agreed time that is over', { course_type_id: '2' }, agreed('09:00:00'), 'offered_time_has_passed'],
])('what keeps a student from a course %s', (_, from, wish, obstacle) =>
  expect(obstacleTo(from, NOW, wish)).toBe(obstacle),
)

test.each([
  ['with places', course('1'), true],
  ['without a class', { ...course('1'), CourseClass: [] }, false],
  ['without places', { ...course('1'), ...full }, false],
  ['whose places are agreed on with the tutor', { ...course('2'), ...full }, true],
])('whether the page of a course %s offers one', (_, from, offers) => expect(offersPlace(from, NOW)).toBe(offers))

const LACKING = '2 students left to start the class'
const [past, ahead] = lessons.map(lesson => ({ ...lesson, min_number: 3, registered_number: '1' }))
test.each<[string, ShownCourse, object, string]>([
  ['with enough students', course('4'), { ...ahead, min_number: 1 }, 'Ongoing'],
  ['with too few', course('3', { ClassLession: [ahead] }), ahead, LACKING],
  ['of a full class', { ...course('4'), ...full }, ahead, ''],
  ['that is over', course('4'), past, ''],
  ["of one's own", course('4'), { ...ahead, min_number: 1, registered: true }, 'Signed up'],
  ["of one's own with too few", course('4'), { ...ahead, registered: true }, `Signed up, ${LACKING}`],
  ['of a whole run', course('1'), ahead, ''],
])('what stands beside a lesson %s', (_, from, lesson, note) => expect(lessonNote(from, lesson, eng, NOW)).toBe(note))

test.each<[string, ShownClass['ClassLession'], ShownClass['status'], string | undefined]>([
  ['to come', [ahead], '0', LACKING],
  ['that has begun', [past, ahead], '2', undefined],
  ['that is called off', [ahead], '3', undefined],
  ['without lessons', undefined, '0', LACKING],
])('what a whole run %s lacks', (_, ClassLession, status, note) => {
  const run = course('1', { status, ClassLession, min_number: 3, registered_number: '1' })
  expect(startNote(run, eng, NOW)).toBe(note)
})
