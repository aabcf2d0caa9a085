import type { Ref } from 'react'
import { StyleSheet, type TextInput, type TextInputProps } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import type { FieldInput, FieldMeta } from './field'
import { FieldError } from './FieldError'
import { KVTextInput } from './KVTextInput'

type Props = TextInputProps & {
  ref?: Ref<TextInput>
  /** Shown whatever the form holds. */
  initValue?: string
  input?: FieldInput
  meta?: FieldMeta
}

/** A plain text input of a form, with the form's error under it. */
export function KVFormTextInput({ initValue, input, meta, style, onChangeText, ...rest }: Props) {
  const value = initValue ?? input?.value ?? rest.value
  return (
    <>
      <KVTextInput
        {...rest}
        {...(value !== undefined && { value })}
        style={[styles.input, style]}
        onChangeText={text => {
          input?.onChange(text)
          onChangeText?.(text)
        }}
      />
      <FieldError meta={meta} />
    </>
  )
}

const styles = StyleSheet.create({ input: { padding: 0, color: COLORS.BLACK, outlineWidth: 0 } })
