import type { FieldMeta } from './field'
import { FieldError } from './FieldError'
import { KVTextInput, type KVTextInputProps } from './KVTextInput'

/** A plain text input of a form, with the form's error under it. */
export const KVFormTextInput = ({ meta, ...rest }: KVTextInputProps & { meta?: FieldMeta }) => (
  <>
    <KVTextInput {...rest} />
    <FieldError meta={meta} />
  </>
)
