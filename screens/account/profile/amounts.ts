import type { MemberProfile } from '@/api/records'
import { amountOf, formatNumberToCurrency } from '@/app/constants/utils'

type Amount = string | number | undefined

/** A student's credit. */
export const creditText = (credit: Amount) => (amountOf(credit) ? `$ ${formatNumberToCurrency(credit)}` : '$0')

/** A teacher's income is grouped while it is whole; with cents it stands as the server wrote it. */
export function incomeText(amount: Amount) {
  if (!amountOf(amount)) return '$ 0'
  return `$ ${String(amount).includes('.') ? amount : formatNumberToCurrency(amount)}`
}

/** How much of a teacher's income has been paid out, in per cent. */
export function paidShare({ total_amount, paid }: NonNullable<MemberProfile['Member']>) {
  const waiting = amountOf(total_amount)
  return waiting ? (amountOf(paid) / (amountOf(paid) + waiting)) * 100 : 100
}
