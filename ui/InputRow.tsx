import { useState, type ReactNode, type Ref } from 'react'
import { StyleSheet, View, type StyleProp, type TextInput, type TextInputProps, type ViewStyle } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import type { FieldInput, FieldMeta } from './field'
import { FieldError } from './FieldError'
import { KVTextInput } from './KVTextInput'

export type InputRowProps = Omit<TextInputProps, 'style'> & {
  ref?: Ref<TextInput>
  style?: StyleProp<ViewStyle>
  styleTextInput?: TextInputProps['style']
  /** True greys the row; any other set value only makes it read-only. */
  disable?: boolean | string
  haveBorder?: boolean
  flexViewInput?: number
  /** Drawn before the text. */
  childCustom?: ReactNode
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
  /** Shown whatever the form holds. */
  initValue?: string
  focusColor?: string
}

export function InputRow({ style, styleTextInput, disable, haveBorder, flexViewInput, childCustom, ...props }: Props) {
  const { input, meta, showCustomError, customError, before, indent, initValue, focusColor, ...rest } = props
  const [focused, setFocused] = useState(false)
  const binding = typeof input === 'object' ? input : undefined
  const value = initValue || ((typeof input === 'string' ? input : binding?.value) ?? rest.value)

  return (
    <View style={style}>
      <View
        style={[
          styles.row,
          disable === true && styles.disabled,
          haveBorder && styles.border,
          focused && focusColor !== undefined && { borderColor: focusColor },
        ]}
      >
        {before}
        <View style={[styles.inputCell, { flex: flexViewInput || 0.6 }]}>
          {childCustom}
          <KVTextInput
            {...rest}
            {...(value !== undefined && { value })}
            onChangeText={text => {
              binding?.onChange(text)
              rest.onChangeText?.(text)
            }}
            onFocus={event => {
              setFocused(true)
              rest.onFocus?.(event)
            }}
            onBlur={event => {
              setFocused(false)
              rest.onBlur?.(event)
            }}
            editable={!disable}
            style={[styles.input, { paddingLeft: indent }, styleTextInput]}
          />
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
    height: 40,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
  },
  disabled: { backgroundColor: COLORS.GREY_CHAT },
  border: { borderColor: COLORS.GREY_DANK },
  inputCell: { flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1, minWidth: 0, height: 35, padding: 0, color: COLORS.BLACK },
})
