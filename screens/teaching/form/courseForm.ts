import type { LessonFields, VenueFields } from '@/api/records'
import type { PickedPicture } from '@/app/platform/picture'
import { eachField, type FieldName } from './fields'

/** What is typed and chosen for a course. Several choices in one field are joined by commas. */
export type CourseForm = Record<FieldName | 'member_resume_id', string> & {
  /** Of any course but a private one, which has venues instead. */
  list_lesson: LessonFields[]
  list_class: Venue[]
  listImages: CoursePicture[]
}
export type Venue = Record<keyof Omit<VenueFields, 'text'>, string>
/** `id` is the picture's type. */
export type CoursePicture = { id: string; image: PickedPicture }

/** A new row goes by an id that its list hasn't had. */
const newId = (rows: readonly { id: string }[]) =>
  `id_${1 + rows.reduce((highest, { id }) => Math.max(highest, parseInt(id.replace('id_', ''), 10) || 0), 0)}`

export const emptyLesson: LessonFields = {
  id: '',
  date_lesson: '',
  start_time: '',
  end_time: '',
  max_lesson_can_swap: '',
}
export const emptyVenue: Venue = {
  id: '',
  region_id: '',
  district_id: '',
  address: '',
  vacancy: '',
  vacancy_each_lession: '',
}
export const withNew = <Row extends { id: string }>(rows: readonly Row[], empty: Row): Row[] => [
  ...rows,
  { ...empty, id: newId(rows) },
]

export const emptyForm = (lessons: number): CourseForm => ({
  ...eachField(() => ''),
  member_resume_id: '',
  list_lesson: Array.from({ length: lessons }, (_, at) => ({ ...emptyLesson, id: `id_${at + 1}` })),
  list_class: withNew([], emptyVenue),
  listImages: [],
})

export const asText = (value: unknown) => (value === null || value === undefined ? '' : String(value))
/** A lesson or a venue as the form holds it: its own fields alone, each a text. */
export const fill = <Row extends object>(empty: Row, known: Record<string, unknown>) =>
  Object.fromEntries(Object.keys(empty).map(name => [name, asText(known[name])])) as Row
