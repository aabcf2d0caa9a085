import { set } from './set'
import type { Form } from './useForm'

type ListIn<Values> = { [Name in keyof Values]: Values[Name] extends readonly object[] ? Name : never }[keyof Values]
type RowIn<List> = List extends readonly (infer Row)[] ? Row : never

/** One row of a list that a form holds, as a form of its own: its fields are tied and drawn like all others. */
export function itemOf<Values, List extends ListIn<Values>>(
  form: Form<Values>,
  list: List,
  index: number,
): Form<RowIn<Values[List]>>
export function itemOf<Row extends object, List extends string>(
  form: Form<Record<List, readonly Row[]>>,
  list: List,
  index: number,
): Form<Row> {
  const rows = () => form.current()[list]
  const path = (field: string) => `${list}.${index}.${field}`
  return {
    subscribe: form.subscribe,
    current: () => rows()[index],
    change: changed =>
      set(
        form,
        list,
        rows().map((row, at) => (at === index ? { ...row, ...changed } : row)),
      ),
    error: field => form.error(path(field)),
    show: (field, reveal) => form.show(path(field), reveal),
  }
}
