import { lessonLabel } from './lessonLabel'

it.each([
  [{ start_date: '2020-05-03', start_time: '09:30:00', end_time: '11:00:00' }, '3/05/2020 (SUN) 09:30 - 11:00'],
  [{ start_time: '2021-03-05 10:00:00', end_time: '2021-03-05 11:00:00' }, '5/03/2021 (FRI) 10:00 - 11:00'],
  [{ start_date: '2021-03-05' }, '5/03/2021 (FRI)'],
  [{}, ''],
])('tells when %j is', (lesson, label) => expect(lessonLabel(lesson)).toBe(label))
