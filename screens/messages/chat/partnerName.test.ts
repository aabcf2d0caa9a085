import { partnerName } from './partnerName'

const opened = { first_name: 'Amy', last_name: 'Lee' }
const company = { ...opened, teacher_type: '1' } as const

test.each<[string, ...Parameters<typeof partnerName>, string]>([
  ['a tutor', 'student', opened, undefined, 'Amy Lee'],
  ['a company', 'student', company, undefined, 'Lee'],
  ['a student of a company', 'teacher', company, undefined, 'Amy Lee'],
  [
    'a tutor that the server has named',
    'student',
    {},
    { teacher_type: '0', first_name: 'A', name: 'Amy Lee' },
    'Amy Lee',
  ],
  ['a company that it has named', 'student', {}, { teacher_type: '1', first_name: 'Lee', name: 'Amy Lee' }, 'Lee'],
  ['nobody known yet', 'student', {}, undefined, ''],
])('a chat is titled after %s', (_, reader, params, loaded, title) => {
  expect(partnerName(reader, params, loaded)).toBe(title)
})
