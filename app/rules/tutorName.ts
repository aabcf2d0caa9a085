const PERSON = '0'
export type NamedRole = { first_name?: string; last_name?: string; teacher_type?: string }

/** A company goes by its last name alone. */
export const tutorName = ({ first_name, last_name, teacher_type }: NamedRole = {}) =>
  (teacher_type === PERSON ? [first_name, last_name] : [last_name]).filter(Boolean).join(' ')
