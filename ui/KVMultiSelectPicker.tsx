import { useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { keyboard } from '@/app/platform/keyboard'
import { Sheet } from '@/app/platform/Sheet'
import { DownArrow } from './ClosedField'
import { spokenField, type FieldInput } from './field'
import { Icon } from './Icon'
import { KVButton } from './KVButton'
import { KVText } from './KVText'
import { PLACEHOLDER_COLOR } from './KVTextInput'
import { KVTouchable } from './KVTouchable'
import { chosenValues, summary, toggled } from './multiSelect'
import type { PickerItem, PickerValue } from './SelectPicker'

export type MultiSelectProps<Value extends PickerValue> = {
  data?: readonly PickerItem<Value>[] | ''
  /** The chosen values, in place of the form's. */
  initValue?: readonly Value[] | '' | null
  /** Called after every tick with all chosen values. */
  onValueChange?: (values: Value[]) => void
  /** A form holds the values as one text, joined by commas. */
  input?: FieldInput
  /** Shown while nothing is chosen. */
  language?: string
  /** The label of the button that closes the list. */
  button?: string
  disable?: boolean
  title?: string
  testID?: string
  accessibilityLabel?: string
}

export function KVMultiSelectPicker<Value extends PickerValue>(props: MultiSelectProps<Value>) {
  const { onValueChange, input, testID, title } = props
  const items = props.data || []
  const t = useStrings()
  const [open, setOpen] = useState(false)
  const [own, setOwn] = useState<readonly Value[]>([])
  const [twoNames, setTwoNames] = useState(false)
  const held = input?.value.split(',')
  const given = props.initValue || items.map(({ value }) => value).filter(value => held?.includes(String(value)))
  const chosen = chosenValues(items, input?.value === '' ? [] : own, given)
  const { names, further } = summary(items, chosen, twoNames)

  const toggle = (value: Value) => {
    const values = toggled(chosen, value)
    if (values.length === chosen.length) return
    setOwn(values)
    onValueChange?.(values)
    input?.onChange(values.join())
  }
  const show = () => {
    keyboard.dismiss()
    setOpen(true)
  }

  const shown = chosen.length ? names : (props.language ?? t.select)
  const more = further > 0 && `+${further} ${t.more}`
  const accessibilityLabel = props.accessibilityLabel ?? spokenField(title, more ? `${shown} ${more}` : shown)
  return (
    <>
      <KVTouchable {...{ testID, accessibilityLabel }} disabled={props.disable} style={styles.field} onPress={show}>
        <KVText numberOfLines={1} style={chosen.length ? styles.names : styles.empty}>
          {shown}
        </KVText>
        <View style={styles.gap} />
        {more && (
          <KVText numberOfLines={1} style={styles.further}>
            {more}
          </KVText>
        )}
        <DownArrow />
        <View aria-hidden style={styles.ruler}>
          <KVText
            style={styles.names}
            numberOfLines={1}
            onLayout={({ nativeEvent: { layout } }) => layout.width >= 150 && setTwoNames(true)}
          >
            {names}
          </KVText>
        </View>
      </KVTouchable>
      <Sheet visible={open} onClose={() => setOpen(false)} title={title}>
        <FlatList
          style={styles.list}
          data={items}
          extraData={chosen}
          keyboardShouldPersistTaps="handled"
          keyExtractor={item => String(item.value)}
          renderItem={({ item }) => {
            const ticked = chosen.includes(item.value)
            return (
              <KVTouchable
                accessibilityRole="checkbox"
                aria-checked={ticked}
                style={styles.entry}
                onPress={() => toggle(item.value)}
              >
                <KVText size="normal" style={[styles.label, ticked && styles.ticked]}>
                  {item.label}
                </KVText>
                <Icon
                  name={ticked ? 'square-check' : 'square'}
                  size={24}
                  color={ticked ? COLORS.GREEN : COLORS.GREY_DANK}
                />
              </KVTouchable>
            )
          }}
        />
        <View style={styles.foot}>
          <KVButton
            text={props.button ?? t.button_confirm}
            customColorButton="#82B268"
            testID="btnConfirm"
            onPress={() => setOpen(false)}
          />
        </View>
      </Sheet>
    </>
  )
}

const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', height: 40, overflow: 'hidden' },
  names: { flexShrink: 1, fontSize: 12 },
  empty: { flexShrink: 1, color: PLACEHOLDER_COLOR },
  further: { flexShrink: 0, marginLeft: 6, fontSize: 10, color: COLORS.GREY_COLOR_PROFILE },
  gap: { flex: 1 },
  // Measures the names as wide as they would like to be.
  ruler: { position: 'absolute', flexDirection: 'row', width: 1000, opacity: 0, pointerEvents: 'none' },
  list: { maxHeight: 420, marginTop: 8 },
  entry: { flexDirection: 'row', alignItems: 'center', minHeight: 50, paddingHorizontal: 20 },
  label: { flex: 1, fontWeight: '400', color: COLORS.BLACK },
  ticked: { color: COLORS.GREEN, fontWeight: '600' },
  foot: { padding: 16 },
})
