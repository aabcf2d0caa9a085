import { plainYear, resumeDraft, writtenResume } from './resumeDraft'

test('rows that stand go back as they came, and a typed one once it is complete', () => {
  const row = { description: 'Choir', year: '', id: 7 }
  const draft = resumeDraft({ teacher_experience: [row], award: [row, row] })
  draft.education[0] = { school: 'HKU', description: 'Music', year: ' ' }
  draft.certification[0] = { description: 'Grade 8', year: '2015年' }
  const { education, teacher_experience, award, certification } = writtenResume(draft)
  expect([education, teacher_experience, award, certification].map(list => JSON.parse(list))).toEqual([
    [],
    [row],
    [row, row],
    [{ description: 'Grade 8', year: '2015年' }],
  ])
})

test.each([
  ['2015年', '2015'],
  ['June 2015', '2015'],
  ['2015-2018', '2015-2018'],
  ['last year', ''],
])('the year %p stands as %p', (typed, year) => expect(plainYear(typed)).toBe(year))
