import { ENG } from './codes'

/** The app's test for "nothing there": also true for blanks, but not for 0, false or an empty list. */
export function checkNull(value: unknown): value is null | undefined | '' {
  if (value === '' || value === null || value === undefined) return true
  try {
    const text = String(value)
    return text !== '' && text.trim() === ''
  } catch {
    return true
  }
}

/** The server's ids may be numbers; a form, a link and a push message hold texts. */
export const isSameId = (one: unknown, other: unknown) => String(one) === String(other)

/** The words of a field that an old record may lack. */
export const trimmed = (value?: string | number | null) => String(value ?? '').trim()
/** Those that there are, in one line: a record may lack any. */
export const words = (...texts: Parameters<typeof trimmed>[0][]) => texts.map(trimmed).filter(Boolean).join(' ')

export const isObject = (value: unknown) => typeof value === 'object'
export const objIsEmpty = (value: unknown) =>
  !value || (Object.keys(value).length === 0 && JSON.stringify(value) === '{}')
export const findLengthOfString = (value: unknown) => (checkNull(value) ? 0 : String(value).length)

const emailPattern =
  /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\])|(([a-zA-Z\d-]+\.)+[a-zA-Z]{2,}))$/
export const validateEmail = (text: string) => emailPattern.test(text)

export const removeSpace = <T extends string | null | undefined>(text: T) => (text ? text.replace(/\s/g, '') : text)
export const findADot = (text: string) => allIndexOfCharacter('.', text).length
export function allIndexOfCharacter(character: string, text: string) {
  const positions: number[] = []
  for (let at = text.indexOf(character); character && at !== -1; at = text.indexOf(character, at + 1))
    positions.push(at)
  return positions
}

/** Prices come as "1,250", "12.50" or "HK$ 300". */
export function parseStringToNum(price: string | number) {
  if (typeof price === 'number') return price
  if (price === '') return undefined
  const text = price.replace(/,/g, '')
  if (text.includes('.') && !Number.isNaN(parseFloat(text))) return parseFloat(text)
  return Number(text.replace(/[^\d.-]/g, ''))
}
/** An amount to count with: nothing, or what can't be read, is 0. */
export const amountOf = (price: string | number | null | undefined) => parseStringToNum(price ?? '') || 0

export function formatNumberToCurrency(value: string | number | null | undefined) {
  return checkNull(value) ? '' : String(value).replace(/\d(?=(\d{3})+(?!\d))/g, '$&,')
}

/** A typed amount of money: digits with at most one point, and no part of a cent. */
export function readAmount(typed: string) {
  const [whole, cents] = typed.replace(/[^\d.]/g, '').split('.')
  return cents === undefined ? whole : `${whole || '0'}.${cents.slice(0, 2)}`
}

export const roundHalf = (value: string | number) => Math.round(Number(value) * 2) / 2

/** A duration in words, "1 hours 30 minutes" or "1小時30分鐘". */
export function formatHour(seconds: number | string | null | undefined, language: string) {
  if (checkNull(seconds)) return ''
  const hours = Math.floor(Number(seconds) / 3600)
  const minutes = Math.floor((Number(seconds) % 3600) / 60)
  const [hourUnit, minuteUnit, gap] = language === ENG ? [' hours', ' minutes', ' '] : ['小時', '分鐘', '']
  if (hours === 0) return minutes + minuteUnit
  return minutes === 0 ? hours + hourUnit : hours + hourUnit + gap + minutes + minuteUnit
}

/** Fills "{0}", "{1}", … A placeholder without an argument stays. */
export const format = (text: string, ...values: (string | number)[]) =>
  values.reduceRight<string>((filled, value, position) => filled.replaceAll(`{${position}}`, () => String(value)), text)

const twoDigits = (value: number) => String(value).padStart(2, '0')

/** From one time of day to another, as "HH:mm"; past midnight it goes on with the next day. */
export function getTimeInterval(from: string, to: string) {
  const minutes = (time: string) => Number(time.split(':')[0]) * 60 + Number(time.split(':')[1])
  const between = (minutes(to) - minutes(from) + 1440) % 1440
  return `${twoDigits(Math.floor(between / 60))}:${twoDigits(between % 60)}`
}

export function getParameterByName(name: string, link: string) {
  const found = new RegExp(`[?&]${name.replace(/[^\w]/g, '\\$&')}(=([^&#]*)|&|#|$)`).exec(link)
  return found && decodeURIComponent((found[2] ?? '').replace(/\+/g, ' '))
}

export const splitSchemesUrlPayme = (text: string, separator: string) =>
  text || separator ? text.split(separator) : ''

/** 1 when `a` is newer, -1 when it is older, 0 when they are equal, NaN when one is malformed. "1.2" is older than "1.2.0". */
export function versionCompare(a: string, b: string, { lexicographical = false, zeroExtend = false } = {}) {
  const wellFormed = lexicographical ? /^\d+[A-Za-z]*$/ : /^\d+$/
  const parts = [a.split('.'), b.split('.')] as const
  if (!parts.flat().every(part => wellFormed.test(part))) return NaN
  const length = Math.max(parts[0].length, parts[1].length)
  if (zeroExtend) parts.forEach(list => list.push(...Array<string>(length - list.length).fill('0')))
  const read = (part: string) => (lexicographical ? part : Number(part))
  for (const [position, part] of parts[0].entries()) {
    if (position >= parts[1].length) return 1
    const [mine, other] = [read(part), read(parts[1][position])]
    if (mine !== other) return mine > other ? 1 : -1
  }
  return parts[0].length === parts[1].length ? 0 : -1
}

export const formatDate = (value: Date | number | string) => {
  const date = new Date(value)
  return `${date.getDate()}/${twoDigits(date.getMonth() + 1)}/${date.getFullYear()}`
}

const weekdays = ['SUN', 'MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT']
export const getWeekdayName = (value: Date | number | string): string | null =>
  weekdays[new Date(value).getDay()] ?? null
