import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_ARROW_DOWN_BLACK } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { Choice } from '@/app/platform/choice'
import type { FieldInput } from './field'
import { KVText } from './KVText'

export type PickerValue = string | number
export type PickerItem<Value = PickerValue> = { label: string; value: Value }

export type SelectPickerProps<Value extends PickerValue> = {
  data?: readonly PickerItem<Value>[] | ''
  /** The label of the first entry, whose value is the empty text. */
  placeholder?: string
  /** The chosen value, in place of the form's. */
  initValue?: Value | '' | null
  onValueChange?: (value: Value | '', index: number) => void
  input?: FieldInput
  disable?: boolean
  title?: string
  isStudent?: boolean
  showBorder?: boolean
  addPaddingLeft?: boolean
  testID?: string
  accessibilityLabel?: string
}

/** One choice of a list. */
export function SelectPicker<Value extends PickerValue>(props: SelectPickerProps<Value>) {
  const { data, placeholder = '', initValue, onValueChange, input, showBorder, addPaddingLeft } = props
  const t = useStrings()
  const entries: PickerItem<Value | ''>[] = [{ label: placeholder, value: '' }, ...(data || [])]
  // The choice stands until the screen or the form hands in another value.
  const given = initValue ?? input?.value ?? ''
  const [seen, setSeen] = useState(given)
  const [value, setValue] = useState(given)
  if (given !== seen) {
    setSeen(given)
    setValue(given)
  }
  const chosen = Math.max(
    0,
    entries.findIndex(entry => String(entry.value) === String(value)),
  )

  const choose = (index: number) => {
    const entry = entries[index]
    if (!entry) return
    setValue(entry.value)
    onValueChange?.(entry.value, index)
    input?.onChange(String(entry.value))
  }

  return (
    <Choice
      labels={entries.map(({ label }) => label)}
      chosen={chosen}
      onChoose={choose}
      disabled={props.disable}
      title={props.title}
      color={props.isStudent ? COLORS.ORANGE : COLORS.BLUE}
      doneText={t.done}
      testID={props.testID}
      accessibilityLabel={props.accessibilityLabel}
    >
      <View style={[styles.field, showBorder && styles.border, addPaddingLeft && styles.indent]}>
        <KVText numberOfLines={1} style={[styles.text, chosen === 0 && styles.empty]}>
          {entries[chosen]?.label}
        </KVText>
        <Image source={IC_ARROW_DOWN_BLACK} style={styles.arrow} />
      </View>
    </Choice>
  )
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', height: 40, borderRadius: 4 },
  border: { borderWidth: 1, borderColor: COLORS.GREY_DANK },
  indent: { paddingLeft: 10 },
  text: { flex: 1, color: COLORS.BLACK },
  empty: { color: '#C7C7CD' },
  arrow: { width: 11, height: 6, marginHorizontal: 12 },
})
