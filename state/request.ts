import type { UnknownAction } from 'redux'
import type { Task as Running } from 'redux-saga'
import { call, cancel, fork, join, put, select, spawn } from 'redux-saga/effects'
import { API_LOST_SESSION, API_SUCCESS } from '@/api/codes'
import type { Added, BaseRequest, Reply } from '@/api/endpoint'
import type { RoleCode } from '@/app/constants/codes'
import { strings, type TextKey } from '@/app/i18n'
import { actionTypes, type RequestFamily } from './actionTypes'
import { actsSoFar, countAct } from './acts'
import { withFactsSince, type Fact } from './facts'
import { failureText, spoken } from './failureText'
import { phoneFields } from './phoneFields'
import { askerOf, holdsToken, isSignedIn, loseSession, type Asker } from './session/lostSession'
import type { StoreAction } from './slice'
import type { ResultOf } from './slices'
import { guarded, type Task } from './tasks'

/**
 * What becomes of a request that comes while another of its operation runs. Those that read all go out, and the newest
 * fills the store. Of those that act, which pay, write or cancel, the same one shares the outcome of the first, and a
 * different one fails. Queued ones go out one after the other.
 */
type Does = 'reads' | 'acts' | 'queued'

/** What a `REQUEST` action carries: the caller's own fields, the role that asks, and the operation's own settings. */
export type Sent<Request, Extra = object> = Extra & { request: Request; type?: RoleCode }

type Phone = 'language' | 'device_token' | 'token'
/** What a caller gives: all but what the phone adds. */
type Own<Request> = Request extends unknown ? Omit<Request, Phone> & Partial<Pick<BaseRequest, Phone>> : never

/**
 * How a request ended. `request` is what went out; a correction of what the store holds has none. The operation's own
 * settings come back with it.
 */
export type Outcome<Result = unknown> = {
  type: string
  /** What the server has given, or why it failed. A failure without a text isn't shown: its member has gone. */
  response: Result
  request?: object
  /** No reply came, so the server may have done it all the same. */
  isUnanswered?: boolean
  /** What somebody wanted was refused, perhaps because the page in front is out of date: it asks again. */
  lookAgain?: boolean
}
/** For news from elsewhere: the page in front asks again. */
export const lookAgain = () => ({ type: 'LOOK_AGAIN', lookAgain: true })

/** Whoever has sent a request hears how it has ended. */
export type OnEnd = (ended: Outcome) => void
/** Sends a request, and tells how it has ended. */
export const ask = (dispatch: (action: UnknownAction) => unknown, request: UnknownAction) =>
  new Promise<Outcome>(onEnd => void dispatch({ ...request, onEnd }))

type Send<Params, Request, SentAction> = ((
  request: Request,
  sent: SentAction,
) => Promise<Reply<Params> | undefined>) & {
  adds?: readonly Added[]
}
/** Turns the reply into what `SUCCESS` carries. */
type Shape<Params, SentAction, Result> = (params: Params, sent: SentAction, reply: Reply<Params>) => Result

export type Options<Params, SentAction = unknown> = {
  /** Result codes that count as a success beside 200. */
  accepts?: readonly number[]
  /** For a call that is made of others: what the phone adds. */
  adds?: readonly Added[]
  /**
   * For what strangers may ask too: once the session has ended, the request goes out again without it, and nobody is led to
   * the sign-in.
   */
  isForStrangers?: boolean
  /** Stands in for the usual text when no reply has come. */
  unanswered?: TextKey | ((sent: SentAction) => TextKey | undefined)
  /** A list that hardly ever changes: a page that has it doesn't ask again. */
  isSteady?: boolean
  /** It changes nothing that another page shows, so no answer becomes old. */
  isAside?: boolean
  /** Which of several records is asked for, where the store follows each: the newest answer about each counts. */
  about?: (request: object) => string
  /** All that a success puts, in order, when it changes further slices; `own` is the family's `SUCCESS`. */
  puts?: (own: Outcome, params: Params, sent: SentAction) => StoreAction[]
  /** What a success tells of a course that other pages may show, too. */
  tells?: (params: Params, sent: SentAction) => Fact | undefined
}

/**
 * One declaration gives an operation its action creators and its task. `SUCCESS` carries the reply's `params`, or what
 * `shape` makes of it.
 */
export function requestFamily<
  F extends RequestFamily,
  Params,
  Request extends object,
  Result extends ResultOf<F>,
  Extra extends object = object,
  D extends Does = Does,
>(
  does: D,
  family: F,
  send: Send<Params, Request, Sent<Request, Extra>>,
  options: Options<Params, Sent<Request, Extra>> & { shape: Shape<Params, Sent<Request, Extra>, Result> },
): RequestFamilyOf<Result, Own<Request>, Extra, D>
export function requestFamily<
  F extends RequestFamily,
  Params extends ResultOf<F>,
  Request extends object,
  Extra extends object = object,
  D extends Does = Does,
>(
  does: D,
  family: F,
  send: Send<Params, Request, Sent<Request, Extra>>,
  options?: Options<Params, Sent<Request, Extra>>,
): RequestFamilyOf<Params, Own<Request>, Extra, D>
export function requestFamily<Params, Request extends object, Extra extends object>(
  does: Does,
  family: RequestFamily,
  send: Send<Params, Request, Sent<Request, Extra>>,
  options: Options<Params, Sent<Request, Extra>> & { shape?: Shape<Params, Sent<Request, Extra>, unknown> } = {},
): RequestFamilyOf<unknown, Own<Request>, Extra> {
  const {
    shape,
    accepts = [],
    adds = send.adds,
    isForStrangers,
    unanswered,
    isSteady,
    isAside,
    about,
    puts,
    tells,
  } = options
  type Payload = Sent<Request, Extra>
  const types = actionTypes[family]

  const create = (request?: Own<Request>, type?: RoleCode, extra?: Extra) => ({
    type: types.REQUEST,
    payload: { ...extra, request: request ?? {}, type } as Sent<Own<Request>, Extra>,
  })
  const success = (response: unknown) => ({ type: types.SUCCESS, response })
  const fail = (response: string): Outcome<string> => ({ type: types.FAILURE, response })

  /** How the server's answer ends a request: its own outcome, among all that the store is to hear. */
  type Ended = { own: Outcome; actions?: StoreAction[]; isLost?: boolean }
  async function callServer(sent: Payload): Promise<Ended> {
    try {
      const reply = await withFactsSince(send(sent.request, sent))
      const isLost = reply?.status === API_LOST_SESSION
      if (!reply || ![API_SUCCESS, ...accepts].includes(reply.status))
        return { own: fail(spoken(reply?.message || strings.service_not_available)), isLost }
      const result = shape ? shape(reply.params, sent, reply) : reply.params
      const own = { ...success(result), fact: tells?.(reply.params, sent) }
      return { own, actions: puts?.(own, reply.params, sent) }
    } catch (failure) {
      // The client fails with a text when no reply came, and with a record when the server refused.
      const isUnanswered = does !== 'reads' && typeof failure === 'string'
      const otherwise = typeof unanswered === 'function' ? unanswered(sent) : unanswered
      return {
        own: { ...fail(failureText(failure, otherwise ?? (isUnanswered ? 'unanswered' : undefined))), isUnanswered },
      }
    }
  }

  /** One request under way, and all who wait for it. */
  type Call = { sent: Payload; listeners: OnEnd[]; actsThen: number; running?: Running }
  /** When what the store holds was asked for, as `actsSoFar` counts. */
  let storedAt = 0

  const task: Task = () => {
    const calls = new Set<Call>()
    const newest = new Map<string | undefined, Call>()

    /** Sees one request to its end: its turn, the server's answer, what the phone keeps of that, and who is told. */
    function* serve(next: Call, before?: Running) {
      const { request, type, ...settings } = next.sent
      const asker: Asker | undefined = yield select(askerOf, request, type)
      if (before) yield join(before)
      let ended: Ended = yield call(callServer, next.sent)
      const isSessionLost = ended.isLost && !!asker && ((yield select(holdsToken, asker)) as boolean)
      if (isSessionLost && isForStrangers)
        ended = yield call(callServer, { ...next.sent, request: { ...request, token: '' } })
      calls.delete(next)

      // Nothing reaches the phone that answers somebody who has gone, so it may have been done.
      const hasGone = (isSessionLost && !isForStrangers) || (!!asker && !((yield select(isSignedIn, asker)) as boolean))
      const { own, actions = [own] }: Ended = hasGone ? { own: { ...fail(''), isUnanswered: !ended.isLost } } : ended
      const isDone = own.type === types.SUCCESS
      // What the app sends by itself has no listener, and makes no page ask again.
      const isWanted = !hasGone && does !== 'reads' && next.listeners.length > 0
      // Without a reply it may have been done, too.
      const isAct = isWanted && does === 'acts' && (isDone || !!own.isUnanswered)
      if (isAct && !isAside) countAct()
      const end = { ...settings, ...own, request, lookAgain: isWanted && !isAct && !isDone }

      const isNewest = newest.get(about?.(request)) === next
      if (isDone && isNewest) storedAt = next.actsThen
      if (does !== 'reads' || isNewest) for (const action of actions) yield put(action === own ? end : action)
      for (const hear of next.listeners) hear(end)
      // On its own, so that the operation is free for whoever signs in next.
      if (isSessionLost) yield spawn(loseSession, asker, isForStrangers)
    }

    return {
      *[types.REQUEST]({ payload, onEnd }: { payload: Payload; onEnd?: OnEnd }) {
        const added: BaseRequest = yield select(phoneFields, payload.type, adds)
        const sent = { ...payload, request: { ...added, ...payload.request } }
        const listeners = onEnd ? [onEnd] : []
        // A request of another member is no reason to wait.
        const others = [...calls].filter(other => sessionOf(other.sent) === sessionOf(sent))
        // Two orders meet: the same one is sent once, a different one fails.
        const rival = does === 'acts' && others[0]
        if (rival && JSON.stringify(rival.sent) === JSON.stringify(sent)) return void rival.listeners.push(...listeners)
        if (rival) return listeners.forEach(hear => hear(fail(strings.errorProcessing)))
        const call: Call = { sent, listeners, actsThen: actsSoFar() }
        calls.add(call)
        newest.set(about?.(sent.request), call)
        call.running = yield fork(guarded(serve), call, does === 'queued' ? others.at(-1)?.running : undefined)
      },
      *[types.STOP]() {
        for (const { running } of calls) if (running) yield cancel(running)
        calls.clear()
      },
    }
  }

  return Object.assign(create, {
    types,
    success,
    fail,
    stop: () => ({ type: types.STOP }),
    does,
    adds,
    isSteady,
    task,
    storedAt: () => storedAt,
  })
}

const sessionOf = ({ request }: Sent<Partial<BaseRequest>>) => request.token

/** Nothing need be given where every field may be missing. */
export type Given<Fields, Extra, Role extends unknown[] = []> = object extends Extra
  ? object extends Fields
    ? [request?: Fields, ...role: Partial<Role>, extra?: Extra]
    : [request: Fields, ...role: Partial<Role>, extra?: Extra]
  : [request: Fields, ...role: Role, extra: Extra]

/** The action creators of an operation, and its task. `Fields` are what a caller gives. */
export type RequestFamilyOf<Result, Fields, Extra = object, D = Does> = {
  (...given: Given<Fields, Extra, [type: RoleCode | undefined]>): { type: string; payload: Sent<Fields, Extra> }
  types: { REQUEST: string; SUCCESS: string; FAILURE: string; STOP: string }
  /** Corrects what the store holds, without a server call. */
  success: (response: Result) => Outcome<Result>
  fail: (response: string) => Outcome<string>
  stop: () => { type: string }
  does: D
  adds?: readonly Added[]
  isSteady?: boolean
  task: Task
  /** How many things had been done when the answer was asked for that the store holds. */
  storedAt: () => number
  /** For the compiler alone. */
  carries?: { fields: Fields; extra: Extra }
}

/** One that reads: `useAnswer` and `useQuestion` take no other, and `useRequest` takes all others. */
export type Reading<Result, Fields, Extra = object> = RequestFamilyOf<Result, Fields, Extra, 'reads'>
export type Doing<Result, Fields, Extra = object> = RequestFamilyOf<Result, Fields, Extra, Exclude<Does, 'reads'>>

/** The shape for operations whose `SUCCESS` carries more than `params`. */
export const wholeReply = <Params>(_params: Params, _sent: unknown, reply: Reply<Params>) => reply
