import { conditions } from './conditions'
import type { CourseField } from './field'
import { introduction } from './introduction'
import { texts } from './texts'

const rows = { ...introduction, ...conditions, ...texts }
export type FieldName = keyof typeof rows

/** One row for each field; the form, its rules, the request, the preview, loading and the drafts all follow it. */
export const courseFields: Record<FieldName, CourseField> = rows

const namesIn = <Name extends string>(group: Record<Name, unknown>) => Object.keys(group) as Name[]
export const fieldNames = namesIn(rows)
/** As they stand in the form. */
export const fieldGroups = {
  introduction: namesIn(introduction),
  conditions: namesIn(conditions),
  texts: namesIn(texts),
}

/** A text for each field. */
export const eachField = (text: (name: FieldName) => string) =>
  Object.fromEntries(fieldNames.map(name => [name, text(name)])) as Record<FieldName, string>
