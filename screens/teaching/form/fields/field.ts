import type { TeacherClassDetail } from '@/api/records'
import type { TextKey } from '@/app/i18n'
import type { PickerItem } from '@/ui/SelectPicker'
import type { CourseLists } from '../useCourseLists'

/** A field of the course form: how it is drawn, what is wrong with it, and where a listed class holds its value. */
export type CourseField = {
  label: TextKey
  testID: string
  /** The types of course whose form has it. */
  types: string
  /** Stands in the empty field: a text of the app, or the same words in both languages. */
  hint?: TextKey
  example?: string
  /** Said of the empty field. */
  missing?: TextKey
  /** Students who have signed up may rely on it. */
  isPromised?: true
  from: (listed: TeacherClassDetail) => unknown
} & (Words | Count | Choice)

type Words = { kind: 'text'; lines?: number }
type Count = {
  kind: 'digits'
  unit?: TextKey
  /** Of a minimum: what it can't exceed, and how low it may be. Any other count is above 0. */
  within?: 'vacancy' | 'vacancy_each_lession'
  least?: '0' | '1'
}
type Choice = {
  kind: 'choice' | 'choices'
  choices: (lists: CourseLists, region: string) => readonly PickerItem[]
  /** What its question mark explains, by the value chosen. */
  help?: (value: string) => [title: TextKey, message: TextKey]
}
