import type { CourseType, EnrolmentStatus, LessonMove } from '@/api/records'
import { isLastOfSeveral, lessonsOf, lessonToLeave, placeToLeave, type EnrolledLesson } from './ownLessons'

const lesson = (id: string, marks: Partial<EnrolledLesson> = {}): EnrolledLesson => ({
  id,
  class_lession_id: id,
  course_class_id: '1',
  start_date: '2099-01-08',
  start_time: '10:00:00',
  end_time: '11:00:00',
  min_number: 1,
  registered_number: 1,
  is_checkin: false,
  ...marks,
})

/** A swap from the first day to the second; "*" is a time that was made for it. */
const move = (from: string, to: string): LessonMove => ({
  ...lesson('2'),
  swap_to: '2',
  to_class_lession_id: to,
  start_time_from: `2027-01-0${from[0]} 10:00:00`,
  end_time_from: '',
  start_time_to: `2027-01-0${to[0]} 10:00:00`,
  end_time_to: '',
})
test.each([
  ['into a lesson of the class', [move('1', '2')], []],
  ['into a time of its own', [move('1', '5*')], ['5*']],
  ['twice', [move('1', '5*'), move('5*', '6*')], ['6*']],
  ['to and fro', [move('1', '5*'), move('5*', '1'), move('1', '5*')], ['5*']],
  ['into a time that was called off since', [{ ...move('1', '5*'), registered: false }], []],
])('after a swap %s each lesson stands there once', (_, ClassLessionSwapHistory, made) => {
  const classes = [{ ClassLession: [lesson('1'), lesson('2')], ClassLessionSwapHistory }]
  const listed = lessonsOf({ CourseClass: classes }).map(
    ({ to_class_lession_id, class_lession_id }) => to_class_lession_id ?? class_lession_id,
  )
  expect(listed).toEqual(['1', '2', ...made])
})

const own = (...ids: string[]) => ({
  CourseClass: [{ ClassLession: [...ids.map(id => lesson(id, { registered: true })), lesson('others')] }],
})

const taken = (rows: Row[]) =>
  rows.map(([class_lession_id, status, course_class_id = '1']) => ({ course_class_id, class_lession_id, status }))
const [PAID, CONFIRMED, FINISHED, CANCELLED] = ['1', '3', '7', '8'] as const
type Row = [lessonId: string, status: EnrolmentStatus, classId?: string]

test.each([
  ['the chosen one', '4', '3', '3'],
  ['the opened one beside a chosen lesson of others', '4', 'others', '1'],
  ['the opened one of a whole course', '1', '3', '1'],
] as const)('a student leaves by %s', (_, course_type_id, chosen, expected) =>
  expect(lessonToLeave({ ...own('1', '3'), course_type_id }, chosen, '1')).toBe(expected),
)

const named = (class_lession_id: string) => ({ course_class_id: '1', class_lession_id })
const again: Row[] = [
  ['1', CANCELLED],
  ['2', CONFIRMED],
]
const moved = { CourseClass: [{ ...own('2').CourseClass[0], ClassLessionSwapHistory: [move('1', '2')] }] }
const alike = { ...own('1', '2'), course_type_id: '1' } as const
test.each<[string, Parameters<typeof placeToLeave>[0], Row[], ReturnType<typeof placeToLeave>]>([
  ['that was taken again and moved', moved, again, 'please_select_lesson_time'],
  ['of a whole course, taken again and moved', alike, again, { class_lession_id: '2', lessons: [] }],
  [
    'of a whole course beside another',
    alike,
    [...again, ['4', PAID]],
    { class_lession_id: '2', lessons: [], doubt: 'which' },
  ],
  ['of an unknown course', null, [['1', PAID]], { class_lession_id: '1', lessons: [] }],
  ['of an unknown course, by another name', null, again, 'service_not_available'],
  ['of an unknown course beside another', null, [...again, ['1', PAID]], 'service_not_available'],
  ['of an unknown course, given back', null, [['1', CANCELLED]], 'place_has_gone'],
])('what goes with a place %s', (_, course, rows, expected) =>
  expect(placeToLeave(course, taken(rows), named('1'))).toEqual(expected),
)

test.each<[string, string, string[], Row[], string | string[], string?]>([
  ['the only place', '1', ['1', '2'], [['1', CONFIRMED]], ['1', '2']],
  ['the only place, for which no lesson stands', '', ['1', '2'], [['', CONFIRMED]], ['1', '2']],
  ['the only place, of whose lessons nothing is known', '1', [], [['1', CONFIRMED]], []],
  ['the only place, whose lesson was moved since', '1', ['2'], [['2', CONFIRMED]], ['2']],
  ['a whole class that has gone', '', ['1', '2'], [['', CANCELLED]], 'place_has_gone'],
  [
    'one beside places that are over and other classes',
    '1',
    ['1', '2'],
    [
      ['1', PAID],
      ['3', CANCELLED],
      ['4', PAID, '2'],
    ],
    ['1', '2'],
  ],
  ['the only place, whose first lesson was called off', '1', ['2'], [['1', CONFIRMED]], ['2']],
  [
    'one of two single lessons',
    '2',
    ['1', '2'],
    [
      ['1', FINISHED],
      ['2', CONFIRMED],
    ],
    ['2'],
  ],
  [
    'one that is over beside another',
    '1',
    ['1', '2'],
    [
      ['1', FINISHED],
      ['2', CONFIRMED],
    ],
    'please_select_lesson_time',
  ],
  [
    'one of two places that hold three lessons',
    '2',
    ['1', '2', '3'],
    [
      ['1', CONFIRMED],
      ['2', PAID],
    ],
    ['2'],
    'more',
  ],
  [
    'one of two people in the same lesson',
    '1',
    ['1'],
    [
      ['1', CONFIRMED],
      ['1', PAID],
    ],
    ['1'],
    'which',
  ],
  [
    'one of two places, whose first lesson was called off',
    '1',
    ['2', '3'],
    [
      ['1', CONFIRMED],
      ['2', CONFIRMED],
    ],
    ['3'],
  ],
  [
    'a place that has gone beside another',
    '1',
    ['2'],
    [
      ['1', CANCELLED],
      ['2', CONFIRMED],
    ],
    'place_has_gone',
  ],
  [
    'the second lesson of a place that has gone beside another',
    '3',
    ['2'],
    [
      ['1', CANCELLED],
      ['2', CONFIRMED],
    ],
    'please_select_lesson_time',
  ],
])('what goes with %s', (_, id, lessons, rows, expected, doubt = '') => {
  const going = placeToLeave(own(...lessons), taken(rows), named(id))
  const told = typeof going === 'string' ? going : [going.lessons.map(row => row.id), going.doubt ?? '']
  expect(told).toEqual(typeof expected === 'string' ? expected : [expected, doubt])
})

test.each<[string, CourseType, Row[], boolean]>([
  ['the last in a whole course, also after a lesson was moved', '1', again, true],
  ['the only one for its lesson', '4', again, false],
  ['the last for its lesson', '4', [['2', CANCELLED], ...again], true],
])('a place that is %s', (_, course_type_id, rows, isLast) =>
  expect(isLastOfSeveral({ course_type_id }, taken(rows), named('2'))).toBe(isLast),
)

test('a place finds its lesson, also when only the list of places has ids as numbers', () => {
  const rows = taken([
    ['1', CONFIRMED],
    ['2', CONFIRMED],
  ])
  const numbered: typeof rows = JSON.parse(JSON.stringify(rows).replace(/_id":"(\d+)"/g, '_id":$1'))
  expect(placeToLeave(own('1', '2'), numbered, named('2'))).toMatchObject({ lessons: [{ id: '2' }], doubt: undefined })
})
