import type { Form } from './useForm'

/** Changes one field by its name. */
export function set<Values, Field extends keyof Values>(form: Form<Values>, field: Field, value: Values[Field]) {
  const changed: Partial<Values> = {}
  changed[field] = value
  form.change(changed)
}
