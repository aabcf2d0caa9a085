import { randomUUID } from 'node:crypto'
import type { ServerResponse } from 'node:http'
import type { CalendarEvent } from '@/api/records'
import type { PhoneEvents } from '@/app/platform/phoneHelper'
import { defaultAnswers, type Answers } from './answers'

/** A browser that plays a phone. */
export class Phone {
  readonly token = `phone-${randomUUID()}`
  private readonly streams = new Set<ServerResponse>()
  /** A link that nobody heard: it starts the app. */
  private missed?: PhoneEvents['link']
  badge = 0
  isGoogleSignedIn = false
  /** What stands in the user's Google calendar. */
  readonly events: CalendarEvent[] = []

  /** `charge` tells the marketplace that the wallet app has paid. */
  constructor(readonly charge: (paymentId: string) => void) {}

  /** A page of the app is open, until the answered function is called. */
  connect(stream: ServerResponse) {
    this.streams.add(stream)
    if (this.missed) this.send('link', this.missed)
    this.missed = undefined
    return () => this.streams.delete(stream)
  }
  /** False once the app is closed. */
  get isInUse() {
    return this.streams.size > 0
  }
  send<Kind extends keyof PhoneEvents>(kind: Kind, event: PhoneEvents[Kind]) {
    if (!this.isInUse && 'url' in event) this.missed = event
    for (const stream of this.streams) stream.write(`event: ${kind}\ndata: ${JSON.stringify(event)}\n\n`)
  }
}

/** Every phone that has turned up, by the key of its browser, and what they all answer. */
export class Phones extends Map<string, Phone> {
  answers: Answers = { ...defaultAnswers }

  constructor(private readonly charge: Phone['charge']) {
    super()
  }

  take(key: string) {
    const phone = this.get(key) ?? new Phone(this.charge)
    this.set(key, phone)
    return phone
  }
  withToken(token: string) {
    return [...this.values()].find(phone => phone.token === token)
  }

  async ask(phone: Phone, question: string, values: unknown[]): Promise<{ value: unknown } | { error: string }> {
    const answers = new Map<string, unknown>(Object.entries(this.answers))
    if (!answers.has(question)) return { error: `This phone has no ${question}` }
    const answer = answers.get(question)
    const value: unknown = typeof answer === 'function' ? await answer(phone, ...values) : answer
    return value instanceof Error ? { error: value.message } : { value: value ?? null }
  }
}
