import { useStrings } from '@/app/i18n'
import { KVInputField } from '@/ui/KVInputField'
import { KVSelectField } from '@/ui/KVSelectField'
import { LabelledDateField } from '@/ui/LabelledDateField'
import { testIdProps } from '@/ui/testIdProps'
import { FormBox } from './FormBox'
import type { Binding } from './FormField'
import type { FormRow } from './formRow'
import { QuestionMark } from './QuestionMark'
import { textKinds } from './textKinds'

type Props = { row: FormRow<string>; field: Binding<string>; border: boolean }

/** Draws the control that a row asks for. */
export function FormControl({ row, field: { input, meta, isStudent }, border }: Props) {
  const t = useStrings()
  const { label, placeholder, required, readOnly, testID } = row
  const change = (value: string) => {
    input.onChange(value)
    row.onChange?.(value)
  }
  const common = { ...testIdProps(testID), meta, title: label, disable: readOnly }
  const look = { isStudent, isRequired: required }

  if (row.kind === 'choice' || row.kind === 'choices') {
    const { choices, onQuestion } = row
    const choice = {
      ...common,
      ...look,
      data: choices,
      input: { value: input.value, onChange: change },
      isShowIconInTitle: !!onQuestion,
      childIconInTitle: onQuestion && <QuestionMark about={label} onPress={onQuestion} />,
    }
    return row.kind === 'choice' ? (
      <KVSelectField {...choice} placeholder={placeholder ?? t.select} />
    ) : (
      <KVSelectField {...choice} multiSelect language={placeholder} />
    )
  }
  if (row.kind === 'date') {
    const { formatDate, maxDate } = row
    const date = { ...common, ...look, formatDate, maxDate, input: { value: input.value, onChange: change } }
    return <LabelledDateField {...date} mode="date" placeholder={placeholder ?? label} />
  }
  const { clean, ...typing } = textKinds[row.kind ?? 'text']
  const taken = row.clean ?? clean ?? String
  const text = {
    ...common,
    ...typing,
    placeholder: placeholder ?? label,
    input: { value: input.value, onChange: (typed: string) => change(taken(typed)) },
  }
  return row.lines ? (
    <FormBox {...text} lines={row.lines} />
  ) : (
    // What can't be scrolled by typing shows in full.
    <KVInputField {...text} {...look} multiline={readOnly || row.grows} unit={row.unit} haveBorder={border} />
  )
}
