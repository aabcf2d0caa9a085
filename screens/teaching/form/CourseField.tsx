import { memo } from 'react'
import { useStrings, type TextKey } from '@/app/i18n'
import type { FormRow } from '@/screens/shared/form/formRow'
import { FormRows } from '@/screens/shared/form/FormRows'
import type { Form } from '@/state/form'
import type { PickerItem } from '@/ui/SelectPicker'
import { showHelp } from '../showHelp'
import type { CourseForm } from './courseForm'
import { courseFields, type FieldName } from './fields'

type Props = { form: Form<CourseForm>; name: FieldName; readOnly: boolean; choices: readonly PickerItem[] }

/** A typed minimum stays within the places that there are. */
function within(typed: string, most: string, least = '') {
  const count = typed.replace(/\D/g, '')
  if (!count) return ''
  if (Number(count) === 0) return least
  return most && Number(count) > Number(most) ? most : count
}

/** One field of the course form, drawn from its row in the table. */
export const CourseField = memo(function CourseField({ form, name, readOnly, choices }: Props) {
  const t = useStrings()
  const field = courseFields[name]

  const row = (): FormRow<FieldName> => {
    const common = {
      name,
      label: t[field.label],
      placeholder: field.hint ? t[field.hint] : field.example,
      readOnly,
      testID: field.testID,
    }
    if (field.kind === 'text') return { ...common, lines: field.lines }
    if (field.kind === 'digits') {
      const { unit, within: most, least } = field
      const clean = most && ((typed: string) => within(typed, form.current()[most], least))
      return { ...common, kind: 'digits', unit: unit && t[unit], clean }
    }
    const { kind, help } = field
    const explain = ([title, message]: [TextKey, TextKey]) => showHelp(t[title], t[message])
    return {
      ...common,
      kind,
      choices,
      onQuestion: help && (() => explain(help(form.current()[name]))),
      // A district belongs to its region.
      onChange: name === 'region_id' ? () => form.change({ district_id: '' }) : undefined,
    }
  }
  return <FormRows form={form} rows={[row()]} />
})
