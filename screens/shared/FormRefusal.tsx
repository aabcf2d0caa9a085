import { useSyncExternalStore } from 'react'
import { FieldError } from '@/ui/FieldError'

type Props = { form: { subscribe: (follow: () => void) => () => void; refusal: () => string } }

/** What the server said against a form, until the user changes it. */
export const FormRefusal = ({ form }: Props) => (
  <FieldError underInput text={useSyncExternalStore(form.subscribe, form.refusal)} testID="txtCustomError" />
)
