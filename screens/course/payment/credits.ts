import { readAmount } from '@/app/constants/utils'

/** What a student spends from the balance, `amount` as it stands in its box, and what is `due` to a provider then. */
export type Credits = { areSpent: boolean; amount: string; due: number }

type Choice = 'all' | 'none' | { typed: string }
type Purse = { balance: number; price: number }

const inCents = (amount: number) => Math.round(amount * 100) / 100

/** One credit pays one dollar: never more of them than there are, nor than the place costs. */
export function spendCredits(choice: Choice, { balance, price }: Purse): Credits {
  if (choice === 'none' || balance <= 0) return { areSpent: false, amount: '', due: price }
  const most = Math.min(balance, price)
  const typed = choice === 'all' ? String(most) : readAmount(choice.typed)
  // Not a fraction of a cent may be left over that nobody pays.
  const amount = inCents(Number(typed)) < inCents(most) ? typed : String(most)
  return { areSpent: true, amount, due: inCents(price - Number(amount)) }
}
