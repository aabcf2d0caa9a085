import { creditText, incomeText, paidShare } from './amounts'

test.each([
  [undefined, '$0'],
  ['0.00', '$0'],
  [1234567, '$ 1,234,567'],
])('a credit of %p reads %p', (credit, text) => expect(creditText(credit)).toBe(text))

test.each([
  [undefined, '$ 0'],
  ['0', '$ 0'],
  ['1234567', '$ 1,234,567'],
  ['1234.50', '$ 1234.50'],
])('an income of %p reads %p', (amount, text) => expect(incomeText(amount)).toBe(text))

test.each([
  [{ paid: 300, total_amount: '100' }, 75],
  [{ paid: '', total_amount: 100 }, 0],
  [{ paid: 300 }, 100],
])('the ring for %p is filled to %p', (income, share) => expect(paidShare(income)).toBe(share))
