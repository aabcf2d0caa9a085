import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useRole } from '@/state/roles'
import type { FieldMeta } from '@/ui/field'
import { KVFormTextInput } from '@/ui/KVFormTextInput'
import { KVText } from '@/ui/KVText'
import type { KVTextInputProps } from '@/ui/KVTextInput'

type Props = KVTextInputProps & { title: string; lines: number; disable?: boolean; meta: FieldMeta }

/** A text of one or more lines under its title, if it has one. The box grows with a longer text. */
export function FormBox({ title, lines, disable, ...input }: Props) {
  const { accent } = useRole()
  const [focused, setFocused] = useState(false)
  return (
    <View style={styles.field}>
      {!!title && <KVText style={styles.title}>{title}</KVText>}
      <KVFormTextInput
        accessibilityLabel={title || input.placeholder}
        {...input}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        editable={!disable}
        multiline={lines > 1}
        style={[
          styles.box,
          { minHeight: 20 + lines * 20 },
          focused && { borderColor: accent },
          disable && styles.disabled,
        ]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: 5 },
  title: { fontWeight: 'bold', color: COLORS.BLACK },
  box: {
    padding: 10,
    borderWidth: 1,
    borderColor: COLORS.GREY_DANK,
    borderRadius: 4,
    backgroundColor: COLORS.WHITE,
    textAlignVertical: 'top',
  },
  disabled: { backgroundColor: COLORS.GREY_CHAT },
})
