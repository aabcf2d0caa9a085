import { slidePrice, typeLowerPrice, typeUpperPrice, type Prices } from './prices'

const range = (price_from: number, price_to: number): Prices => ({ price_from, price_to })

test.each([
  ['within the range', range(0, 900), '1,2.0', range(120, 900)],
  ['above the upper price', range(0, 900), '1,000', range(899, 900)],
  ['while no upper price is known', range(0, 0), '200', range(200, 0)],
  ['emptied', range(300, 900), '', range(0, 900)],
])('a lower price typed %s', (_, before, text, after) => {
  expect(typeLowerPrice(before, text)).toEqual(after)
})

test.each([
  ['within the range', range(100, 900), '800', 1000, range(100, 800)],
  ['above the highest', range(100, 900), '5,000', 1000, range(100, 1000)],
  ['while no highest is known', range(100, 0), '5,000', 0, range(100, 5000)],
  ['below the lower price', range(500, 900), '300', 1000, range(299, 300)],
  ['emptied', range(500, 900), '', 1000, range(0, 0)],
])('an upper price typed %s', (_, before, text, highest, after) => {
  expect(typeUpperPrice(before, text, highest)).toEqual(after)
})

test.each([
  ['moves in hundredths of the highest', 'price_from', 101.2, 250, range(102, 200)],
  ['moves in whole dollars below a hundred', 'price_from', 7.4, 80, range(7, 200)],
  ['stops at the other thumb', 'price_from', 240, 250, range(200, 200)],
  ['stops at the left end', 'price_from', -30, 250, range(0, 200)],
  ['reaches the highest price between two steps', 'price_to', 1094, 1094, range(50, 1094)],
] as const)('a thumb %s', (_, end, wished, highest, after) => {
  expect(slidePrice(range(50, 200), end, wished, highest)).toEqual(after)
})
