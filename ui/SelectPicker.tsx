import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { Choice } from '@/app/platform/choice'
import { ClosedField, type ClosedFieldProps } from './ClosedField'
import { spokenField, type FieldInput } from './field'
import { useOwnValue } from './useOwnValue'

export type PickerValue = string | number
export type PickerItem<Value = PickerValue> = { label: string; value: Value }

export type SelectPickerProps<Value extends PickerValue> = ClosedFieldProps & {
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
  testID?: string
  accessibilityLabel?: string
}

/** One choice of a list. */
export function SelectPicker<Value extends PickerValue>(props: SelectPickerProps<Value>) {
  const { data, placeholder = '', initValue, onValueChange, input, showBorder, addPaddingLeft } = props
  const t = useStrings()
  const entries: PickerItem<Value | ''>[] = [{ label: placeholder, value: '' }, ...(data || [])]
  const [value, setValue] = useOwnValue(String(initValue ?? input?.value ?? ''))
  // A value that the list doesn't hold reads as no choice.
  const chosen = Math.max(
    0,
    entries.findIndex(entry => String(entry.value) === value),
  )

  const choose = (index: number) => {
    const entry = entries[index]
    if (!entry) return
    setValue(String(entry.value))
    onValueChange?.(entry.value, index)
    input?.onChange(String(entry.value))
  }

  return (
    <Choice
      labels={entries.map(({ label }) => label ?? '')}
      chosen={chosen}
      onChoose={choose}
      disabled={props.disable}
      title={props.title}
      color={props.isStudent ? COLORS.ORANGE : COLORS.BLUE}
      doneText={t.done}
      testID={props.testID}
      accessibilityLabel={props.accessibilityLabel ?? spokenField(props.title, entries[chosen]?.label)}
    >
      <ClosedField
        text={entries[chosen]?.label}
        isEmpty={chosen === 0}
        disabled={props.disable}
        showBorder={showBorder}
        addPaddingLeft={addPaddingLeft}
      />
    </Choice>
  )
}
