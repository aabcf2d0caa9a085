import type { MemberProfile } from '@/api/records'
import { formatNumberToCurrency, parseStringToNum } from '@/app/constants/utils'

type Amount = string | number | undefined
const read = (amount: Amount) => parseStringToNum(amount ?? '') || 0

/** A student's credit. */
export const creditText = (credit: Amount) => (read(credit) ? `$ ${formatNumberToCurrency(credit)}` : '$0')

/** A teacher's income is grouped while it is whole; with cents it stands as the server wrote it. */
export function incomeText(amount: Amount) {
  if (!read(amount)) return '$ 0'
  return `$ ${String(amount).includes('.') ? amount : formatNumberToCurrency(amount)}`
}

/** How much of a teacher's income has been paid out, in per cent. */
export function paidShare({ total_amount, paid }: NonNullable<MemberProfile['Member']>) {
  const waiting = read(total_amount)
  return waiting ? (read(paid) / (read(paid) + waiting)) * 100 : 100
}
