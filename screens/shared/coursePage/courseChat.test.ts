import { courseChat } from './courseChat'

const venues = [
  { course_class_id: '71', code: 'A', district_name: 'Sha Tin' },
  { course_class_id: '72', code: 'B', district_name: 'Tai Po' },
]

it.each([
  ['the chosen class', venues, '72', venues[1]],
  ['the first class', venues, undefined, venues[0]],
  ["the first class, not another course's", venues, '73', venues[0]],
  ['the course alone', [], undefined, { course_class_id: '', code: '', district_name: 'Central' }],
])('a chat is about %s', (_, CourseClass, course_class_id, discussed) => {
  const course = { course_id: '7', course_title: 'Piano', course_type_id: '2', teacher_id: '102' } as const
  const chat = courseChat(
    { ...course, district_name: 'Central', CourseClass },
    { student_id: '201', kind: 3, course_class_id },
  )
  expect(chat).toEqual({ ...course, ...discussed, student_id: '201', kind: 3, class_lession_id: '0' })
})
