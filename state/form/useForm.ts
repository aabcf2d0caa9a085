import { useEffect, useState } from 'react'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { checkNull } from '@/app/constants/utils'
import { changeField, dropForm, fillForm, submitForm, type FormSlice } from './reducer'

type Values<Field extends string> = Record<Field, string>
type Errors<Field extends string> = Partial<Record<Field, string | false>>
type State = { form: FormSlice }

type Options<Field extends string> = {
  /** The message of each field that is wrong. */
  validate?: (values: Values<Field>) => Errors<Field>
  onSubmit: (values: Values<Field>) => void
  onInvalid?: () => void
}

/** Which fields are drawn now: an error counts only for these. */
function fieldsOnScreen() {
  const drawn = new Map<string, number>()
  return {
    has: (field: string) => !!drawn.get(field),
    add(field: string) {
      drawn.set(field, (drawn.get(field) ?? 0) + 1)
      return () => void drawn.set(field, (drawn.get(field) ?? 1) - 1)
    },
  }
}

/** A form lives in the store under its name for as long as its screen does. */
export function useForm<Field extends string>(name: string, initial: Values<Field>, options: Options<Field>) {
  const dispatch = useDispatch()
  const store = useStore<State>()
  const [start] = useState(initial)
  const [onScreen] = useState(fieldsOnScreen)
  const held = useSelector((state: State) => state.form[name])

  useEffect(() => {
    dispatch(fillForm(name, start))
    return () => void dispatch(dropForm(name))
  }, [dispatch, name, start])

  const values = { ...start, ...held?.values }
  const errors: Errors<Field> = options.validate?.(values) ?? {}
  return {
    values,
    errors,
    submitFailed: held?.submitFailed ?? false,
    onScreen,
    change: (field: Field, value: string) => void dispatch(changeField(name, field, value)),
    /** Replaces all values, as when a record has been loaded. */
    fill: (record: Values<Field>) => void dispatch(fillForm(name, record)),
    submit() {
      // Read afresh: a value may have changed since the last drawing.
      const current = { ...start, ...store.getState().form[name]?.values }
      const wrong = Object.entries(options.validate?.(current) ?? {})
      const failed = wrong.some(([field, error]) => error && onScreen.has(field))
      dispatch(submitForm(name, failed))
      if (failed) options.onInvalid?.()
      else options.onSubmit(current)
    },
  }
}
export type Form<Field extends string> = ReturnType<typeof useForm<Field>>

/** Ties a control to its field: spread the result into any control of the kit. */
export function useField<Field extends string>(form: Form<Field>, field: Field) {
  const { onScreen } = form
  useEffect(() => onScreen.add(field), [onScreen, field])
  const value: string = form.values[field] ?? ''
  const error: string | false | undefined = form.errors[field]
  return {
    input: { value, onChange: (text: string) => form.change(field, text) },
    meta: { submitFailed: form.submitFailed, error: error || undefined },
  }
}

/** The messages of those fields that are empty or blank. */
export function missing<Field extends string>(values: Values<string>, messages: Partial<Values<Field>>) {
  const errors: Errors<Field> = { ...messages }
  for (const field in errors) if (!checkNull(values[field])) delete errors[field]
  return errors
}
