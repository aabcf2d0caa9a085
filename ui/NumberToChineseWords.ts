const labels = {
  digits: [...'零一二三四五六七八九'],
  units: [...' 十百千萬十百千億十百千兆十百千京十百千垓'].map(unit => unit.trim()),
  ordinal: '第',
  point: '點',
  minus: '負',
}

export const toOrdinal = (value: string | number) => labels.ordinal + value
export const toWords = <T>(value: T) => value
export const toWordsOrdinal = (value: number) =>
  labels.ordinal + intToChinese(value, labels.digits, labels.units, labels.minus)

/** The numeral of a number's whole part; `keepLeadingOne` 1 writes 10 as 一十 instead of 十. */
export function intToChinese(
  value: number,
  digits: readonly string[],
  units: readonly string[],
  minus: string,
  keepLeadingOne?: number,
) {
  const sign = value < 0 ? minus : ''
  const whole = Math.trunc(Math.abs(value))
  if (whole < 1) return sign + digits[0]
  const places = BigInt(whole).toString()
  const text = [...places]
    .map((digit, position) => digits[Number(digit)] + units[places.length - 1 - position])
    .join('')
    .replace(/零[十百千]/g, '零')
    // A group of four zeros takes its unit with it: 億零零零零萬 is 億零.
    .replace(/([萬億兆京垓])(?:零+[萬億兆京垓])+/g, '$1零')
    .replace(/([十百千])零+([萬億兆京垓])/g, '$1$2零')
    .replace(/零+/g, '零')
    .replace(/零$/, '')
  return sign + (keepLeadingOne === 1 ? text : text.replace(/^一十/, '十'))
}

export const NumberToChineseWords = { labels, toOrdinal, toWords, toWordsOrdinal, intToChinese }
