import {
  API_CONTROLLER_NOT_FOUND,
  API_LOST_SESSION,
  API_SERVER_ERROR,
  API_SUCCESS,
  paymentReturnPaths,
} from '@/api/codes'
import { operations } from '@/api/operations'
import { handlers } from '../handlers'
import { Answer, Context, Refusal, type CallName, type Handlers } from '../handlers/handler'
import { findPayment, settle } from '../handlers/paymentReturns'
import { MissingRow, World } from '../market/world'
import { defaultAnswers } from '../phone/answers'
import { Phones } from '../phone/phones'

/** An operation's request as it came in; the pictures of a form are kept already. */
export type Call = { path: string; fields: Record<string, unknown>; pictures: string[]; address: string }

const trimmed = (path: string) => path.replace(/^\/+/, '')
const paths = [
  ...Object.entries(operations).map(([name, { path }]) => [name, path]),
  ...Object.entries(paymentReturnPaths),
] as [CallName, string][]
/** Some operations share a path. */
export const callsAt = (path: string) =>
  paths.filter(([, known]) => trimmed(known) === trimmed(path)).map(([name]) => name)

/** These serve people without a session, whatever token comes along. */
const withoutSession: CallName[] = ['login', 'loginApple', 'loginFacebook', 'logOut', 'forceLogout']

/** The marketplace behind the wire: its data, its answers and what a test changes in them. */
export class Market {
  world = new World()
  readonly phones = new Phones(paymentId => this.charge(paymentId))
  calls: (Call & { names: CallName[] })[] = []
  replacements: Handlers = {}
  /** Operations that are carried out, but whose replies never arrive. */
  silent = new Set<CallName>()
  gates = new Map<CallName, { opened: Promise<void>; open: () => void }>()
  /** Told about each call as it comes in. */
  onCall = new Set<() => void>()

  reset() {
    this.gates.forEach(({ open }) => open())
    this.gates.clear()
    this.world = new World()
    this.calls = []
    this.replacements = {}
    this.silent.clear()
    this.phones.answers = { ...defaultAnswers }
  }

  async answer(call: Call): Promise<Answer> {
    const names = callsAt(call.path)
    this.calls.push({ ...call, names })
    this.onCall.forEach(tell => tell())
    await Promise.all(names.map(name => this.gates.get(name)?.opened))
    try {
      const outcome = await this.run(names, call)
      return outcome instanceof Answer ? outcome : new Answer(API_SUCCESS, '', outcome)
    } catch (failure) {
      if (failure instanceof Refusal) return failure.answer
      if (failure instanceof MissingRow) return new Answer(API_CONTROLLER_NOT_FOUND, failure.message)
      console.error(`${call.path}:`, failure)
      return new Answer(API_SERVER_ERROR, 'The stand-in server failed at this request')
    }
  }

  readonly push: Context['push'] = (role, memberId, data) => {
    const sessions = this.world.sessions.filter(row => row.memberId === memberId && row.roles.includes(role))
    for (const token of new Set(sessions.map(({ deviceToken }) => deviceToken)))
      this.phones.withToken(token)?.send('push', { phase: 'foreground', data })
  }

  /** A wallet app has paid. */
  charge(paymentId: string) {
    const payment = findPayment(this.world, paymentId)
    if (payment) settle(payment, true, this)
  }

  private run(names: CallName[], { path, fields, pictures, address }: Call): unknown {
    const replaced = names.find(name => this.replacements[name])
    const name = replaced ?? names.find(candidate => handlers[candidate])
    if (!name) return new Answer(API_CONTROLLER_NOT_FOUND, `The stand-in server can't answer ${names[0] ?? path} yet`)

    const { world } = this
    const session = world.sessions.find(({ token }) => token === fields.token)
    if (fields.token && !session && !replaced && !withoutSession.includes(name)) return new Answer(API_LOST_SESSION)
    const context = new Context({ world, request: fields, session, pictures, address, push: this.push })
    const handler: ((request: never, context: Context) => unknown) | undefined =
      this.replacements[name] ?? handlers[name]
    // What came over the wire is taken for the request that the table names.
    return handler?.(fields as never, context)
  }
}
