import { useState, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import type { FieldInput, FieldMeta } from './field'
import { FieldError } from './FieldError'
import { KVText } from './KVText'
import { KVTextInput, type KVTextInputProps } from './KVTextInput'

export type InputRowProps = Omit<KVTextInputProps, 'style' | 'input'> & {
  style?: StyleProp<ViewStyle>
  styleTextInput?: KVTextInputProps['style']
  /** True greys the row; any other set value only makes it read-only. */
  disable?: boolean | string
  haveBorder?: boolean
  flexViewInput?: number
  /** Drawn before the text. */
  childCustom?: ReactNode
  /** Stands after what is typed, such as "per lesson". */
  unit?: string
  /** The binding of a form field, or simply the text to show. */
  input?: FieldInput | string
  meta?: FieldMeta
  showCustomError?: boolean
  customError?: string
}

type Props = InputRowProps & {
  /** Cells left of the text. */
  before?: ReactNode
  indent?: number
  focusColor?: string
}

export function InputRow({ style, styleTextInput, disable, haveBorder, flexViewInput, childCustom, ...props }: Props) {
  const {
    input,
    meta,
    showCustomError,
    customError,
    before,
    unit,
    indent,
    focusColor = COLORS.GREY_COLOR_PROFILE,
    ...rest
  } = props
  const [focused, setFocused] = useState(false)

  return (
    <View style={style}>
      <View
        style={[
          styles.row,
          disable === true && styles.disabled,
          haveBorder && styles.border,
          focused && { borderColor: focusColor },
        ]}
      >
        {before}
        <View style={[styles.inputCell, { flex: flexViewInput || 0.6 }]}>
          {childCustom}
          <KVTextInput
            {...rest}
            {...(typeof input === 'string' ? { value: input } : { input })}
            onFocus={event => {
              setFocused(true)
              rest.onFocus?.(event)
            }}
            onBlur={event => {
              setFocused(false)
              rest.onBlur?.(event)
            }}
            editable={!disable}
            style={[styles.input, rest.multiline && styles.lines, { paddingLeft: indent }, styleTextInput]}
          />
          {!!(typeof input === 'string' ? input : input?.value) && unit && <KVText style={styles.unit}>{unit}</KVText>}
        </View>
      </View>
      <FieldError underInput meta={meta} testID={`txtInputError${rest.placeholder ?? ''}`} />
      {showCustomError && <FieldError underInput text={customError} testID="txtCustomError" />}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
  },
  disabled: { backgroundColor: COLORS.GREY_CHAT },
  border: { borderColor: COLORS.GREY_DANK },
  inputCell: { flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1, minWidth: 0, minHeight: 35, marginRight: 8 },
  lines: { minHeight: 0, paddingVertical: 9 },
  unit: { marginRight: 8, color: COLORS.GREY_COLOR_PROFILE },
})
