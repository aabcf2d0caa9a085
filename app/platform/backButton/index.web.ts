import { onPhoneEvent } from '../phoneHelper'
import type { OnBackButton } from './types'

const handlers: (() => boolean)[] = []
let isListening = false

/** A browser has no such button, the phone that it plays has. */
export const onBackButton: OnBackButton = handler => {
  if (!isListening) onPhoneEvent('back', () => handlers.findLast(handle => handle()))
  isListening = true
  handlers.push(handler)
  return () => void handlers.splice(handlers.indexOf(handler), 1)
}
