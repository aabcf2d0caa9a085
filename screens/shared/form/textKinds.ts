import { readAmount } from '@/app/constants/utils'
import type { KVTextInputProps } from '@/ui/KVTextInput'

type Kind = KVTextInputProps & {
  /** What the form takes of a typed text. */
  clean?: (typed: string) => string
}
export type TextKind = 'text' | 'email' | 'password' | 'newPassword' | 'phone' | 'number' | 'digits' | 'amount'

const digits = (typed: string) => typed.replace(/\D/g, '')

const asTyped = { autoCapitalize: 'none', autoCorrect: false } as const

/** How texts of each kind are typed. */
export const textKinds: Record<TextKind, Kind> = {
  text: {},
  email: { keyboardType: 'email-address', ...asTyped, autoComplete: 'email' },
  password: { secureTextEntry: true, ...asTyped, autoComplete: 'current-password' },
  newPassword: { secureTextEntry: true, ...asTyped, autoComplete: 'new-password' },
  // Cut here and not by the input, so that a number with blanks can be pasted.
  phone: { keyboardType: 'number-pad', autoComplete: 'tel', clean: typed => digits(typed).slice(0, 8) },
  number: { keyboardType: 'number-pad' },
  digits: { keyboardType: 'number-pad', clean: digits },
  amount: { keyboardType: 'decimal-pad', clean: readAmount },
}
