import type { PickerItem } from '@/ui/SelectPicker'
import type { TextKind } from './textKinds'

type TextRow = {
  kind?: TextKind
  /** What the form takes of a typed text. */
  clean?: (typed: string) => string
  /** Stands at the right end, such as "per lesson". */
  unit?: string
  /** Draws a box of at least so many lines under the label; an empty label isn't drawn. */
  lines?: number
  /** Beside its label, the text may take several lines. */
  grows?: boolean
}
/** By itself the form holds the day as "YYYY-MM-DD". */
type DateRow = { kind: 'date'; formatDate?: string; maxDate?: Date }
type ChoiceRow = {
  choices: readonly PickerItem[]
  /** Puts a question mark after the label. */
  onQuestion?: () => void
} & (
  | { kind: 'choice' }
  /** The form holds them as one text, joined by commas. */
  | { kind: 'choices' }
)

/** A field of a form as data: `kind` says what it takes, a plain text unless told otherwise. */
export type FormRow<Field extends string> = {
  name: Field
  label: string
  /** Stands in the empty field, in place of the label. */
  placeholder?: string
  /** Marks the label; what is missing is told by the form's rules. */
  required?: boolean
  readOnly?: boolean
  testID?: string
  /** Follows a change by the user, as when other fields hang on this one. */
  onChange?: (value: string) => void
} & (TextRow | ChoiceRow | DateRow)
