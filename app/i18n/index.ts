import { useSelector } from 'react-redux'
import { ENG, ZHO, type LanguageCode } from '@/app/constants/codes'
import { eng } from './eng'
import { zho } from './zho'

export type Strings = Record<keyof typeof eng, string>
export type TextKey = keyof Strings

const tables: Record<LanguageCode, Strings> = { zho, eng }
const isLanguage = (code: string): code is LanguageCode => code in tables

/** Before the user has chosen, the phone's own language decides. */
const phoneLanguage = Intl.DateTimeFormat().resolvedOptions().locale
let current: LanguageCode = phoneLanguage.startsWith('en') ? ENG : ZHO

/** The texts in the current language, for code outside components. Components call `useStrings`. */
export const strings: Strings = { ...tables[current] }

export const currentLanguage = () => current

export function switchStrings(code: string) {
  if (!isLanguage(code) || code === current) return
  current = code
  Object.assign(strings, tables[code])
}

export const useLanguage = () => useSelector((state: { i18n: { lang: LanguageCode } }) => state.i18n.lang)

/** The texts in the current language; the component redraws when the language changes. */
export const useStrings = () => tables[useLanguage()]
