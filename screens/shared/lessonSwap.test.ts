import { lessonKey } from './lessonSwap'

it.each([
  ['a lesson of the class', { course_lesson_id: '5', lession_swap_id: '9' }, ['5', '']],
  ['a lesson made for a swap', { course_lesson_id: '', is_swap_class: true, lession_swap_id: '9' }, ['', '9']],
  ['a lesson to swap', { class_lession_id: '5', is_swap_class: true }, ['5', '']],
])('%s has its name', (_, lesson, [class_lession_id, lession_swap_id]) => {
  expect(lessonKey({ course_class_id: '1', ...lesson })).toEqual({
    course_class_id: '1',
    class_lession_id,
    lession_swap_id,
  })
})
