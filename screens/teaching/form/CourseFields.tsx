import { useStrings, type TextKey } from '@/app/i18n'
import { FormRows } from '@/screens/shared/form/FormRows'
import type { FormRow } from '@/screens/shared/form/formRow'
import { useFormValue, type Form } from '@/state/form'
import { showHelp } from '../showHelp'
import type { CourseForm } from './courseForm'
import { courseFields, type FieldName } from './fields'
import { isLocked, type Listing } from './listing'
import type { CourseLists } from './useCourseLists'

export type CourseFormParts = { form: Form<CourseForm>; listing: Listing; lists: CourseLists }

/** A typed minimum stays within the places that there are. */
function within(typed: string, most: string, least = '') {
  const count = typed.replace(/\D/g, '')
  if (!count) return ''
  if (Number(count) === 0) return least
  return most && Number(count) > Number(most) ? most : count
}

/** Fields of the course form, drawn from their rows in the table. */
export function CourseFields({ form, listing, lists, names }: CourseFormParts & { names: readonly FieldName[] }) {
  const t = useStrings()
  const region = useFormValue(form, ({ region_id }) => region_id)
  const explain = (title: TextKey, message: TextKey) => showHelp(t[title], t[message])

  const row = (name: FieldName): FormRow<FieldName> => {
    const field = courseFields[name]
    const common = {
      name,
      label: t[field.label],
      placeholder: field.hint ? t[field.hint] : field.example,
      readOnly: field.isPromised && isLocked(listing),
      testID: field.testID,
    }
    if (field.kind === 'text') return { ...common, lines: field.lines }
    if (field.kind === 'digits') {
      const { unit, within: most, least } = field
      const clean = most && ((typed: string) => within(typed, form.current()[most], least))
      return { ...common, kind: 'digits', unit: unit && t[unit], clean }
    }
    const { kind, choices, help } = field
    return {
      ...common,
      kind,
      choices: choices(lists, region),
      onQuestion: help && (() => explain(...help(form.current()[name]))),
      // A district belongs to its region.
      onChange: name === 'region_id' ? () => form.change({ district_id: '' }) : undefined,
    }
  }
  return <FormRows form={form} rows={names.filter(name => courseFields[name].types.includes(listing.type)).map(row)} />
}
