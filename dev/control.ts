import { API_SERVER_ERROR, API_SUCCESS } from '@/api/codes'
import type { PhoneEvents } from '@/app/platform/phoneHelper'
import { Answer, type CallName, type Handler, type ParamsOf, type RequestOf } from './handlers/handler'
import type { Answers } from './phone/answers'
import type { Market } from './server/market'

/** What a test may do to a running stand-in server. Operations go by the names of the client's methods. */
export class Control {
  constructor(private readonly market: Market) {}

  get world() {
    return this.market.world
  }

  /** Holds the operation's replies back until the answered function is called. */
  hold(name: CallName) {
    let open = () => {}
    const opened = new Promise<void>(resolve => (open = resolve))
    this.market.gates.set(name, { opened, open })
    return () => {
      this.market.gates.delete(name)
      open()
    }
  }
  /** From now on the operation is answered by `handler`. */
  replace<Name extends CallName>(name: Name, handler: Handler<Name>) {
    Object.assign(this.market.replacements, { [name]: handler })
  }
  /** Without `params` the reply has none. */
  reply<Name extends CallName>(name: Name, params?: ParamsOf<Name>) {
    this.replace(name, () => new Answer(API_SUCCESS, '', params))
  }
  /** Replies with a status of the result codes; 400, 404 and 500 are HTTP errors too. */
  refuse(name: CallName, message = '', status = API_SERVER_ERROR) {
    this.replace(name, () => new Answer(status, message, {}))
  }
  /** The operation is carried out, but the connection breaks before its reply has come. */
  lose(name: CallName) {
    this.market.silent.add(name)
  }
  /** Gives the operation back to the marketplace. */
  restore(name: CallName) {
    this.market.silent.delete(name)
    delete this.market.replacements[name]
  }

  /** What the app has sent to an operation so far, pictures apart. */
  sent<Name extends CallName>(name: Name): RequestOf<Name>[] {
    return this.market.calls.filter(({ names }) => names.includes(name)).map(({ fields }) => fields as RequestOf<Name>)
  }
  /** The next request to an operation. */
  next<Name extends CallName>(name: Name): Promise<RequestOf<Name>> {
    const before = this.sent(name).length
    return new Promise(resolve => {
      const look = () => {
        const request = this.sent(name)[before]
        if (!request) return
        this.market.onCall.delete(look)
        resolve(request)
      }
      this.market.onCall.add(look)
    })
  }

  /** Sets what phones answer, such as {'push.askPermission': false}. */
  answers(changes: Partial<Answers>) {
    Object.assign(this.market.phones.answers, changes)
  }
  /** Sends a push message or a link to every phone, or to the one with that push token. */
  send<Kind extends keyof PhoneEvents>(kind: Kind, event: PhoneEvents[Kind], token?: string) {
    for (const phone of this.market.phones.values()) if (!token || phone.token === token) phone.send(kind, event)
  }

  /** A new marketplace around the present day; sessions, replacements and phone answers are gone. */
  reset() {
    this.market.reset()
  }
}
