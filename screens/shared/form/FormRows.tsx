import { StyleSheet, View } from 'react-native'
import type { Form } from '@/state/form'
import { FormControl } from './FormControl'
import { FormField } from './FormField'
import type { FormRow } from './formRow'

type Props<Field extends string> = {
  form: Form<Record<NoInfer<Field>, string>>
  rows: readonly (FormRow<Field> | false)[]
  /** Around text fields; the others always have one. */
  border?: boolean
}

/** The fields of a form, one below the other. */
export function FormRows<Field extends string>({ form, rows, border = true }: Props<Field>) {
  const shown = rows.filter(row => row !== false)
  if (!shown.length) return null
  return (
    <View style={styles.rows}>
      {shown.map(row => (
        <FormField key={row.name} form={form} name={row.name}>
          {field => <FormControl row={row} field={field} border={border} />}
        </FormField>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ rows: { gap: 10 } })
