import { checkNull } from '@/app/constants/utils'

/** A field of the form, or one in a row of a list: `lessons.0.date`. */
type FieldName<Values> = (keyof Values & string) | `${keyof Values & string}.${number}.${string}`

/** `text` stands under the field while it is wrong. Of a field's rules the first that is broken speaks. */
export type Rule<Values> = { field: FieldName<Values>; wrong: boolean; text: string }
export type Rules<Values> = (values: Values) => Rule<Values>[]

/** The fields that may not be empty or blank, each with its text. */
export function missing<Field extends string>(values: Record<NoInfer<Field>, unknown>, texts: Record<Field, string>) {
  const rules: { field: Field; wrong: boolean; text: string }[] = []
  for (const field in texts) rules.push({ field, wrong: checkNull(values[field]), text: texts[field] })
  return rules
}

/** The rules of each row in a list that the form holds. */
export const inEach = <Row, List extends string>(
  list: List,
  rows: readonly Row[],
  rules: (row: NoInfer<Row>) => { field: string; wrong: boolean; text: string }[],
) => rows.flatMap((row, at) => rules(row).map(rule => ({ ...rule, field: `${list}.${at}.${rule.field}` as const })))
