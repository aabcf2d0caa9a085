/** What ties a control to a field of a form: the value with its change handler, and what the form says about it. */
export type FieldInput<T = string> = { value: T; onChange: (value: T) => void }
export type FieldMeta = { submitFailed?: boolean; error?: string }

/** What a screen reader says of a field that opens something: its title and what it holds. */
export const spokenField = (title: string | undefined, held = '') =>
  title && held && held !== title ? `${title}: ${held}` : title
