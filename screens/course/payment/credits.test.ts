import { spendCredits, type Credits } from './credits'

const spent = (amount: string, due: number): Credits => ({ areSpent: true, amount, due })
const unspent = (due: number): Credits => ({ areSpent: false, amount: '', due })

test.each<[balance: number, price: number, choice: Parameters<typeof spendCredits>[0], Credits]>([
  [120, 300, 'all', spent('120', 180)],
  [500, 300, 'all', spent('300', 0)],
  [0, 300, 'all', unspent(300)],
  [500, 300, 'none', unspent(300)],
  [500, 0, 'all', spent('0', 0)],
  [500, 300, { typed: '400' }, spent('300', 0)],
  [120, 300, { typed: '121' }, spent('120', 180)],
  [500, 300, { typed: '' }, spent('', 300)],
  [500, 300, { typed: '12.' }, spent('12.', 288)],
  [500, 300, { typed: '.5' }, spent('0.5', 299.5)],
  [500, 300, { typed: '12.5.7' }, spent('12.5', 287.5)],
  [500, 300, { typed: '12.345' }, spent('12.34', 287.66)],
  [120, 300, { typed: '12.345' }, spent('12.34', 287.66)],
  [500, 300, { typed: '-50' }, spent('50', 250)],
  [5000, 3000, { typed: '1,250' }, spent('1250', 1750)],
  [500, 33.333, { typed: '33.33' }, spent('33.333', 0)],
  [500, 1.1, { typed: '1' }, spent('1', 0.1)],
])('of %d credits for a place at $%d, %j', (balance, price, choice, credits) => {
  expect(spendCredits(choice, { balance, price })).toEqual(credits)
})
