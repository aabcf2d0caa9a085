import type { Ref } from 'react'
import { StyleSheet, TextInput, type TextInputProps } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { normalize } from '@/app/constants/layout'
import { keyboard } from '@/app/platform/keyboard'
import type { FieldInput } from './field'

/** Of the text that stands in a field while it is empty, whatever kind of field it is. */
export const PLACEHOLDER_COLOR = '#C7C7CD'

export type KVTextInputProps = TextInputProps & {
  ref?: Ref<TextInput>
  input?: FieldInput
  /** Shown whatever the form holds. */
  initValue?: string
}

/** Every text input of the app: like the texts, it doesn't follow the system's font size. */
export const KVTextInput = ({ input, initValue, onChangeText, style, ...rest }: KVTextInputProps) => (
  <TextInput
    placeholderTextColor={PLACEHOLDER_COLOR}
    // A field that is filled in would only say its text.
    accessibilityLabel={rest.placeholder}
    // An iPhone leaves a box that scrolls by itself under the keyboard. Only one that stops growing needs to.
    scrollEnabled={StyleSheet.flatten(style)?.maxHeight !== undefined}
    {...rest}
    value={initValue || (input?.value ?? rest.value)}
    onChangeText={text => {
      input?.onChange(text)
      onChangeText?.(text)
    }}
    keyboardType={keyboard.forBox(rest.keyboardType)}
    allowFontScaling={false}
    style={[styles.input, style]}
  />
)

const styles = StyleSheet.create({
  input: {
    padding: 0,
    fontSize: normalize(1.7),
    color: COLORS.BLACK,
    // The text cursor and the row's border show the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
})
