import { useSyncExternalStore } from 'react'
import { FieldError } from '@/ui/FieldError'

type Props = {
  form: { subscribe: (follow: () => void) => () => void; refusal: () => string }
  /** Stands in the middle, away from the fields. */
  centred?: boolean
}

/** What the server said against a form, until the user changes it. */
export const FormRefusal = ({ form, centred = false }: Props) => (
  <FieldError
    underInput={!centred}
    centred={centred}
    text={useSyncExternalStore(form.subscribe, form.refusal)}
    testID="txtCustomError"
  />
)
