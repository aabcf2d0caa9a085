import { View } from 'react-native'
import type { FieldMeta } from './field'
import { FieldError } from './FieldError'
import { SelectPicker, type PickerValue, type SelectPickerProps } from './SelectPicker'

type Props<Value extends PickerValue> = SelectPickerProps<Value> & {
  meta?: FieldMeta
  /** Shows the screen's own `error` at once. */
  customShowError?: boolean
  error?: string
}

export const KVFormPicker = <Value extends PickerValue>({ meta, customShowError, error, ...rest }: Props<Value>) => (
  <View>
    <SelectPicker {...rest} addPaddingLeft />
    <FieldError meta={meta} text={customShowError ? error : undefined} />
  </View>
)
