import type { KeywordHistoryEntry } from '@/state/slices/local'
import { KEYWORD, PLACE, remember, type SearchField } from './searchHistory'

const held: KeywordHistoryEntry[] = [
  { key: PLACE, value: 'Sha Tin', hash: '0.1' },
  { key: KEYWORD, value: 'Piano', hash: '0.2' },
]

test.each<[string, SearchField, place: string, keyword: string, added: string[]]>([
  ['a new place', PLACE, 'Wan Chai', '', ['1 Wan Chai']],
  ['a new keyword', KEYWORD, '', 'Yoga', ['2 Yoga']],
  ['a known word', KEYWORD, '', 'Piano', []],
  ['a word that only the other field knows', KEYWORD, '', 'Sha Tin', ['2 Sha Tin']],
  ['nothing', PLACE, '', '', []],
  ['a keyword, started from the empty place field', PLACE, '', 'Yoga', []],
  ['both, known or not', PLACE, 'Sha Tin', 'Yoga', ['1 Sha Tin', '2 Yoga']],
])('searching for %s', (_, from, place, keyword, added) => {
  const history = remember(held, from, { [PLACE]: place, [KEYWORD]: keyword })
  expect(history.slice(0, 2)).toEqual(held)
  expect(history.slice(2).map(({ key, value }) => `${key} ${value}`)).toEqual(added)
  expect(new Set(history.map(({ hash }) => hash)).size).toBe(history.length)
})
