import type { Ref } from 'react'
import { StyleSheet, TextInput, type TextInputProps } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { keyboard } from '@/app/platform/keyboard'

/** Every text input of the app: like the texts, it doesn't follow the system's font size. */
export const KVTextInput = ({ style, ...rest }: TextInputProps & { ref?: Ref<TextInput> }) => (
  <TextInput
    placeholderTextColor={COLORS.GREY_DANK}
    {...rest}
    keyboardType={keyboard.forBox(rest.keyboardType)}
    allowFontScaling={false}
    style={[styles.noOutline, style]}
  />
)

// The text cursor and the row's border show the focus.
const styles = StyleSheet.create({ noOutline: { outlineStyle: 'solid', outlineWidth: 0 } })
