import { useMemo, useState } from 'react'
import { keyboard } from '@/app/platform/keyboard'
import { holdForm } from './holdForm'
import type { Rules } from './rules'

type Options<Values> = {
  rules?: Rules<Values>
  /** A press found every field on screen right. */
  onSubmit: (values: Values) => void
  /** Otherwise; the first wrong field has been brought into view. */
  onInvalid?: (field: string) => void
}

/** A form as its fields know it. One that holds more than they ask for will do. */
export type Form<Values> = {
  /** For handlers. What is drawn follows the values by `useFormValue`. */
  current: () => Values
  change: (changed: Partial<Values>) => void
  /** What is wrong with a field, once a press has failed. */
  error: (field: string) => string | undefined
  show: (field: string, reveal: () => void) => () => void
  subscribe: (follow: () => void) => () => void
}

/** The errors of the newest values, worked out once for all fields. */
function checker<Values>(rules: Rules<Values> = () => []) {
  let checked: Values | undefined
  let errors = new Map<string, string>()
  return (values: Values) => {
    if (values === checked) return errors
    checked = values
    const broken = rules(values).filter(({ wrong }) => wrong)
    errors = new Map(broken.reverse().map(({ field, text }) => [field, text]))
    return errors
  }
}

/** Holds what is typed into a screen's form until the screen goes. A key press redraws its own field alone. */
export function useForm<Values extends object>(initial: Values, { rules, onSubmit, onInvalid }: Options<Values>) {
  const [{ read, write, subscribe, show, shown }] = useState(() => holdForm(initial))
  const { check, fields } = useMemo(() => {
    const check = checker(rules)
    const fields: Form<Values> = {
      subscribe,
      show,
      current: () => read().values,
      change: changed => write({ values: { ...read().values, ...changed }, refusal: '' }),
      error: field => (read().failed ? check(read().values).get(field) : undefined),
    }
    return { check, fields }
  }, [rules, read, write, subscribe, show])
  const submit = (send: (values: Values) => void) => {
    const { values } = read()
    const errors = check(values)
    const wrong = shown().find(({ field }) => errors.has(field))
    write({ failed: !!wrong, refusal: '' })
    if (!wrong) {
      keyboard.dismiss()
      return send(values)
    }
    wrong.reveal()
    onInvalid?.(wrong.field)
  }
  return {
    ...fields,
    /** The same record as long as the rules are the same: a part of a long form that is given it needn't be drawn again. */
    fields,
    /** Replaces all values, as when a record has been loaded. */
    fill: (values: Values) => write({ values, failed: false, refusal: '' }),
    /** Shows what the server said against the values, until one of them changes. */
    refuse: (refusal: string) => write({ refusal }),
    refusal: () => read().refusal,
    submit: () => submit(onSubmit),
    /** Does something else with the values, under the same rules. */
    submitTo: (send: (values: Values) => void) => () => submit(send),
  }
}
