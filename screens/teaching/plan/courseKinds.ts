import type { CourseType } from '@/api/records'
import type { TextKey } from '@/app/i18n'

type Kind = {
  name: TextKey
  explanation: TextKey
  /** Asks how many there will be. */
  question: TextKey
}
const singleLessons: Kind = {
  name: 'single_class',
  explanation: 'single_lesson_reminder',
  question: 'how_many_class',
}
const kinds: Partial<Record<CourseType, Kind>> = {
  '1': { name: 'group_class', explanation: 'group_class_reminder', question: 'howManyLesson' },
  '2': { name: 'privateClass', explanation: 'private_class_reminder', question: 'howManyPrivateClass' },
}
/** How the types of courses are named and explained to tutors. */
export const kindOf = (type: CourseType) => kinds[type] ?? singleLessons
