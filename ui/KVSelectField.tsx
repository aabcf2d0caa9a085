import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import type { FieldMeta } from './field'
import { FieldError } from './FieldError'
import { FieldDivider, FieldTitle } from './FieldTitle'
import { KVMultiSelectPicker, type MultiSelectProps } from './KVMultiSelectPicker'
import { SelectPicker, type PickerValue, type SelectPickerProps } from './SelectPicker'

type Row = {
  title?: string
  isStudent?: boolean
  isRequired?: boolean
  isShowIconInTitle?: boolean
  childIconInTitle?: ReactNode
  flexViewTitle?: number
  disable?: boolean
  style?: StyleProp<ViewStyle>
  meta?: FieldMeta
}
type One<Value extends PickerValue> = { multiSelect?: false } & SelectPickerProps<Value>
type Several<Value extends PickerValue> = { multiSelect: true } & MultiSelectProps<Value>

/** A titled row with a choice, or with several when `multiSelect` is set. */
export function KVSelectField<Value extends PickerValue>(props: Row & (One<Value> | Several<Value>)) {
  const { title, isStudent, isRequired, disable } = props
  return (
    <View style={props.style}>
      <View style={[styles.row, disable && styles.disabled]}>
        <View style={{ flex: props.flexViewTitle || 0.35 }}>
          <FieldTitle title={title} isStudent={isStudent} isRequired={isRequired}>
            {props.isShowIconInTitle && props.childIconInTitle}
          </FieldTitle>
        </View>
        <FieldDivider isStudent={isStudent} />
        <View style={styles.control}>
          {props.multiSelect ? <KVMultiSelectPicker {...props} /> : <SelectPicker {...props} />}
        </View>
      </View>
      <FieldError underInput meta={props.meta} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    borderWidth: 1,
    borderColor: COLORS.GREY_DANK,
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
    overflow: 'hidden',
  },
  disabled: { backgroundColor: '#e3e8f3' },
  // The row is 40 high with its border.
  control: { flex: 0.6, marginVertical: -1 },
})
