import type { CourseClassStatus, CourseTypeCode, EnrolStatus } from '@/app/constants/codes'

type CodeOf<Table> = Table[keyof Table]
export type CourseType = CodeOf<typeof CourseTypeCode>
export type ClassStatus = CodeOf<typeof CourseClassStatus>
export type EnrolmentStatus = CodeOf<typeof EnrolStatus>

/** Counts and amounts that may come as texts, prices also with thousands separators. */
export type Numeric = number | string

/** A row made ready for a picker; its own `value`, if it has one, has become the `label`. */
export type Option<Row = object, Value = string> = Omit<Row, 'value' | 'label'> & { value: Value; label: string }
export type CheckOption<Row = object, Value = string> = Option<Row, Value> & { isSelect: boolean }
export type ChipOption<Row = object, Value = string> = Option<Row, Value> & { isClick: boolean }

/** A row that the user can choose or unfold. */
export type Selectable<Row> = Row & { isSelect: boolean }

/** A day's mark in a month view. */
export type DayMark = { selected: true; selectedColor: string }

/** The server may send an id as a number: `isSameId` compares it with what a form, a link or a push message holds. */
export type CourseKey = { course_id: string }
export type ClassKey = { course_class_id: string }
export type TeacherKey = { teacher_id: string }
export type LessonKey = ClassKey & { class_lession_id: string }
