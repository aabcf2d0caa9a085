import { courseChat } from './courseChat'

const first = { course_class_id: '71', code: 'A', district_name: 'Sha Tin' }
const second = { course_class_id: '72', code: 'B', district_name: 'Tai Po' }
const third = { course_class_id: '73', code: 'C', district_name: 'Mong Kok' }
const own = { is_register: true }
const calledOff = { status: '3' } as const

it.each([
  ['the chosen venue', [first, { ...second, ...own }, third], { chosen: '73', cameFrom: '71' }, third],
  ['the own one, where the page offers no other', [{ ...first, ...own }, second], { chosen: '72' }, first],
  ['the own one, before the first', [first, { ...second, ...own }], {}, second],
  [
    'that of the chat that one came from, whatever has become of it',
    [
      { ...first, ...calledOff },
      { ...second, ...own },
    ],
    { cameFrom: '71' },
    first,
  ],
  [
    'the own one whose chat one came from',
    [first, second].map(row => ({ ...row, ...own })),
    { cameFrom: '72' },
    second,
  ],
  ['that of the chat that one came from', [first, second], { chosen: '', cameFrom: '72' }, second],
  ["the first, not another course's", [first, second], { chosen: '8', cameFrom: '9' }, first],
  [
    'none that was called off',
    [first, second, third].map((row, at) => (at < 2 ? { ...row, ...calledOff } : row)),
    { chosen: '71' },
    third,
  ],
  ['one that was called off, where there is no other', [{ ...first, ...calledOff }], {}, first],
  ['the course alone', [], {}, { course_class_id: '', code: '', district_name: 'Central' }],
])('a chat is about %s', (_, CourseClass, known, discussed) => {
  const course = { course_id: '7', course_title: 'Piano', course_type_id: '2', teacher_id: '102' } as const
  const asker = { student_id: '201', kind: 3 }
  const chat = courseChat({ ...course, district_name: 'Central', CourseClass }, { ...asker, ...known })
  expect(chat).toEqual({ ...course, ...discussed, ...asker, class_lession_id: '0' })
})
