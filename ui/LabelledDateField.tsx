import { View, type StyleProp, type ViewStyle } from 'react-native'
import { FieldError } from './FieldError'
import { KVDatePicker, type KVDatePickerProps } from './KVDatePicker'
import { TitledRow, type TitledRowProps } from './TitledRow'

type Props = KVDatePickerProps &
  TitledRowProps & {
    style?: StyleProp<ViewStyle>
    /** The screen's own error, shown at once. */
    showCustomError?: boolean
    customError?: string
  }

/** A form row that holds a date. */
export function LabelledDateField({ style, meta, showCustomError, customError, ...props }: Props) {
  const { title, isStudent, isRequired, flexViewTitle, disable, ...picker } = props
  return (
    <View style={style}>
      <TitledRow {...{ title, isStudent, isRequired, flexViewTitle, disable }}>
        <KVDatePicker title={title} isStudent={isStudent} disabled={disable} {...picker} />
      </TitledRow>
      <FieldError underInput meta={meta} />
      {showCustomError && <FieldError underInput text={customError} />}
    </View>
  )
}
