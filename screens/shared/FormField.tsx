import type { ReactNode } from 'react'
import { useField, type Form } from '@/state/form/useForm'
import { useRole } from '@/state/roles'
import { KVInputField, type KVInputFieldProps } from '@/ui/KVInputField'

type Binding = ReturnType<typeof useField> & { isStudent: boolean }
type Props<Field extends string> = Omit<KVInputFieldProps, 'input' | 'meta' | 'children'> & {
  form: Form<Field>
  name: Field
  /** Draws another control in place of the text row; it takes the binding by a spread. */
  children?: (binding: Binding) => ReactNode
}

/** One row of a form: by itself a bordered text input whose title also serves as placeholder. */
export function FormField<Field extends string>({ form, name, children, ...row }: Props<Field>) {
  const binding = { ...useField(form, name), isStudent: useRole().isStudent }
  return children ? children(binding) : <KVInputField haveBorder placeholder={row.title} {...binding} {...row} />
}
