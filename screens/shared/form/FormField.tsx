import { useCallback, type ReactNode } from 'react'
import { View } from 'react-native'
import { keyboard } from '@/app/platform/keyboard'
import { useField, type Form } from '@/state/form'
import { useRole } from '@/state/roles'
import type { FieldInput, FieldMeta } from '@/ui/field'
import { useReveal } from '@/ui/KVScrollView'

export type Binding<Value> = { input: FieldInput<Value>; meta: FieldMeta; isStudent: boolean }
type Props<Values, Field extends keyof Values> = {
  form: Form<Values>
  name: Field
  /** Draws any control, which takes the binding by a spread. */
  children: (binding: Binding<Values[Field]>) => ReactNode
}

/** One field of a form. A failed press brings the first wrong one into view. */
export function FormField<Values, Field extends keyof Values & string>({ form, name, children }: Props<Values, Field>) {
  const [place, reveal] = useReveal()
  const field = useField(
    form,
    name,
    useCallback(() => {
      if (place.current) keyboard.goOnIn(place.current)
      reveal()
    }, [place, reveal]),
  )
  const { isStudent } = useRole()
  return <View ref={place}>{children({ ...field, isStudent })}</View>
}
