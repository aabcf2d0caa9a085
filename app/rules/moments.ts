import dayjs from 'dayjs'

/** When something is or was, in any form; without a readable moment there is nothing to show. */
export function momentText(moment: string | null | undefined, form: string) {
  const at = dayjs(moment || null)
  return at.isValid() ? at.format(form) : ''
}

/** Statements are known by their day, which reads the same in both languages. */
export const statementDay = (date: string) => momentText(date, 'DD MMM YYYY')
