import { readCheckInCode } from './readCheckInCode'

const lesson = { course_class_id: '1001', class_lession_id: '100104', lession_swap_id: '' }

test.each([
  ['{"course_class_id":"1001","class_lession_id":"100104","lession_swap_id":""}', lesson],
  ['{"course_class_id":"1001","class_lession_id":"100104"}', lesson],
  [
    '{"course_class_id":"1001","class_lession_id":0,"lession_swap_id":"3"}',
    { ...lesson, class_lession_id: '', lession_swap_id: '3' },
  ],
  ['https://kelvora.example/?q=detail&id=6', undefined],
  ['', undefined],
  ['null', undefined],
  ['42', undefined],
  ['{"wifi":"guest"}', undefined],
])('%s', (text, key) => expect(readCheckInCode(text)).toEqual(key))
