import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import type { FieldMeta } from './field'
import { FieldError } from './FieldError'
import { KVMultiSelectPicker, type MultiSelectProps } from './KVMultiSelectPicker'
import { SelectPicker, type PickerValue, type SelectPickerProps } from './SelectPicker'
import { TitledRow, type TitledRowProps } from './TitledRow'

type Row = TitledRowProps & {
  isShowIconInTitle?: boolean
  childIconInTitle?: ReactNode
  style?: StyleProp<ViewStyle>
  meta?: FieldMeta
}
type One<Value extends PickerValue> = { multiSelect?: false } & SelectPickerProps<Value>
type Several<Value extends PickerValue> = { multiSelect: true } & MultiSelectProps<Value>

/** A titled row with a choice, or with several when `multiSelect` is set. */
export function KVSelectField<Value extends PickerValue>(props: Row & (One<Value> | Several<Value>)) {
  const { title, isStudent, isRequired, flexViewTitle, disable } = props
  return (
    <View style={props.style}>
      <TitledRow
        {...{ title, isStudent, isRequired, flexViewTitle, disable }}
        beside={props.isShowIconInTitle && props.childIconInTitle}
      >
        {props.multiSelect ? <KVMultiSelectPicker {...props} /> : <SelectPicker {...props} />}
      </TitledRow>
      <FieldError underInput meta={props.meta} />
    </View>
  )
}
