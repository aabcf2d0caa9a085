import { useEffect, useState, useSyncExternalStore } from 'react'
import { shallowEqual } from 'react-redux'
import { set } from './set'
import type { Form } from './useForm'

/** Keeps the last result while new ones equal it, so that nothing is drawn for them. */
function steady<Result>() {
  let last: { result: Result } | undefined
  return (result: Result) => {
    if (!last || !shallowEqual(last.result, result)) last = { result }
    return last.result
  }
}

/** Anything worked out from the values. Its component is drawn anew when the result changes, and only then. */
export function useFormValue<Values, Result>(form: Form<Values>, select: (values: Values) => Result): Result {
  const [kept] = useState(() => steady<Result>())
  return useSyncExternalStore(form.subscribe, () => kept(select(form.current())))
}

const nowhere = () => {}

/** Ties a control to its field: spread the result into any control of the kit. `reveal` brings it into view. */
export function useField<Values, Field extends keyof Values & string>(
  form: Form<Values>,
  field: Field,
  reveal = nowhere,
) {
  const { show } = form
  useEffect(() => show(field, reveal), [show, field, reveal])
  const value = useFormValue(form, values => values[field])
  const error = useSyncExternalStore(form.subscribe, () => form.error(field))
  return {
    input: {
      value,
      onChange: (value: Values[Field]) => set(form, field, value),
    },
    meta: { submitFailed: error !== undefined, error },
  }
}
