import { set, useFormValue, type Form } from '@/state/form'
import { isComplete } from './resumeDraft'

/** A list that a form holds, whose last row is the one being typed; `text` tells of the others. */
export function useRows<Row extends Record<string, string>, List extends string>(
  form: Form<Record<NoInfer<List>, NoInfer<Row>[]>>,
  list: List,
  text: (row: Row) => string,
) {
  const rows = useFormValue(form, values => values[list].slice(0, -1).map(text))
  const change = (changed: Row[]) => set(form, list, changed)
  return {
    rows,
    onRemove: (position: number) => change(form.current()[list].filter((_, at) => at !== position)),
    /** Lets the typed row stand, once it is complete, and begins another. */
    add(empty: Row, finish?: (typed: Row) => Row) {
      const held = form.current()[list]
      const typed = held.at(-1)
      if (typed && isComplete(typed)) change([...held.slice(0, -1), finish?.(typed) ?? typed, empty])
    },
  }
}
