/** What ties a control to a field of a form: the value with its change handler, and what the form says about it. */
export type FieldInput<T = string> = { value: T; onChange: (value: T) => void }
export type FieldMeta = { submitFailed?: boolean; error?: string }
