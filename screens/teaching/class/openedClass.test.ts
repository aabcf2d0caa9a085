import { isOwnLesson } from './openedClass'

test.each([
  ['marked as its own', { is_class_lesson: true, is_swap_lesson: false }, true],
  ['made by a swap', { is_class_lesson: false, is_swap_lesson: true }, false],
  ['made by a swap, which alone is marked', { is_swap_lesson: true }, false],
  ['without any mark', {}, true],
])('whether a class counts a lesson %s', (_, lesson, isOwn) => expect(isOwnLesson(lesson)).toBe(isOwn))
