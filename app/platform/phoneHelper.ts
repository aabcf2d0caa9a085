import { PHONE_HELPER } from '@/app/constants/config'
import type { PushData } from './push/types'

/** False in a browser that has no helper to play the phone. */
export const hasPhone = PHONE_HELPER !== ''
const address = (call: string) => `${PHONE_HELPER.replace(/\/$/, '')}/${call}`

/** Asks the helper for what a browser can't do itself; without a helper the facility is missing. */
export async function askPhone<Value = void>(facility: string, operation: string, ...values: unknown[]) {
  if (!hasPhone) throw new Error(`This phone has no ${facility}`)
  const reply = await fetch(address('ask'), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ facility, operation, arguments: values }),
  })
  const answer: { value: Value; error?: string } = await reply.json()
  if (answer.error !== undefined) throw new Error(answer.error)
  return answer.value
}

/** What a phone is told from outside. */
export type PhoneEvents = {
  push: { phase: 'opened' | 'foreground'; data: PushData }
  link: { url: string }
  /** What a QR code says that is held before the camera. */
  scan: { text: string }
  /** Android's back button. */
  back: object
}

// One stream serves every listener: a browser allows a host only six open connections.
let stream: EventSource | undefined

export function onPhoneEvent<Kind extends keyof PhoneEvents>(kind: Kind, handler: (event: PhoneEvents[Kind]) => void) {
  if (!hasPhone) return () => {}
  stream ??= new EventSource(address('events'))
  const listener = (message: MessageEvent<string>) => handler(JSON.parse(message.data))
  stream.addEventListener(kind, listener)
  return () => stream?.removeEventListener(kind, listener)
}
