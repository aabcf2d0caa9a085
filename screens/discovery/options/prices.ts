/** As a search carries it. An upper price of 0 is not known yet. */
export type Prices = { price_from: number; price_to: number }

const wholeNumber = (text: string) => Number(text.replace(/\D/g, ''))

export function typeLowerPrice({ price_to }: Prices, text: string): Prices {
  const price = wholeNumber(text)
  return { price_from: price_to && price > price_to ? price_to - 1 : price, price_to }
}

export function typeUpperPrice({ price_from }: Prices, text: string, highest: number): Prices {
  const price = Math.min(wholeNumber(text), highest || Infinity)
  return { price_from: price < price_from ? Math.max(price - 1, 0) : price_from, price_to: price }
}

/** Brings one end near the wished price: in hundredths of the highest, but at least in whole dollars. */
export function slidePrice(prices: Prices, end: keyof Prices, wished: number, highest: number): Prices {
  const step = Math.max(Math.floor(highest / 100), 1)
  const price = wished < highest ? Math.round(wished / step) * step : highest
  const [least, most] = end === 'price_from' ? [0, prices.price_to] : [prices.price_from, highest]
  return { ...prices, [end]: Math.max(least, Math.min(price, most)) }
}
