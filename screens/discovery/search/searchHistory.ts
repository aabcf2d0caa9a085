import type { KeywordHistoryEntry } from '@/state/slices/local'

/** The two fields of the search page, as the popular words and the saved ones name them. */
export const PLACE = 1
export const KEYWORD = 2
export type SearchField = typeof PLACE | typeof KEYWORD
export type Words = Record<SearchField, string>

const entry = (key: SearchField, value: string): KeywordHistoryEntry => ({
  key,
  value,
  hash: String(Math.random()).slice(0, 9),
})

/**
 * What has been searched for, the oldest first. A search with both fields adds both words, known or not; otherwise only
 * the field that the search was started from counts, and a known word keeps its place.
 */
export function remember(history: readonly KeywordHistoryEntry[], from: SearchField, words: Words) {
  if (words[PLACE] && words[KEYWORD]) return [...history, entry(PLACE, words[PLACE]), entry(KEYWORD, words[KEYWORD])]
  const word = words[from]
  const isKnown = history.some(({ key, value }) => key === from && value === word)
  return word && !isKnown ? [...history, entry(from, word)] : [...history]
}
