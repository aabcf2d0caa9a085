import { call, put } from 'redux-saga/effects'
import { API_LOST_SESSION, API_SUCCESS } from '@/api/codes'
import type { Reply } from '@/api/endpoint'
import type { RoleCode } from '@/app/constants/codes'
import { strings, type TextKey } from '@/app/i18n'
import { actionTypes, type RequestFamily } from './actionTypes'
import { failureText } from './failureText'
import { loseSession } from './session/lostSession'
import type { StoreAction } from './slice'
import type { ResultOf } from './slices'
import { oneAtATime } from './tasks'

/** What a `REQUEST` action carries: the request, the role that it is made for, and the operation's own fields. */
export type Sent<Request, Extra = object, Kind = RoleCode> = Extra & { request: Request; type?: Kind }

/** `request` on an outcome is the very record that was sent, so that a screen can tell its own outcome from another's. */
export type Outcome<Result = unknown> = { type: string; response: Result; request?: unknown }

type Send<Params, Request, SentAction> = (request: Request, sent: SentAction) => Promise<Reply<Params> | undefined>
/** Turns the reply into what `SUCCESS` carries. */
type Shape<Params, SentAction, Result> = (params: Params, sent: SentAction, reply: Reply<Params>) => Result

type Options<Params, SentAction> = {
  /** Result codes that count as a success beside 200. */
  accepts?: readonly number[]
  /** Requests wait their turn and all go out; otherwise one that comes while another runs is dropped. */
  queued?: boolean
  /** For calls that know no session: a reply 201 is a plain failure. */
  withoutSession?: boolean
  /** Stands in for the usual text when a call breaks off. */
  brokenOff?: TextKey
  /** Further fields that both outcomes carry. */
  outcome?: (sent: SentAction) => object
  /** All that a success puts, in order, when it changes further slices; `own` is the family's `SUCCESS`. */
  puts?: (own: Outcome, params: Params) => StoreAction[]
}

/** One declaration gives an operation its action creators and its task. `SUCCESS` carries the reply's `params`, or what `shape` makes of it. */
export function requestFamily<
  F extends RequestFamily,
  Params extends ResultOf<F>,
  Request extends object,
  Extra extends object = object,
  Kind extends string = RoleCode,
>(
  family: F,
  send: Send<Params, Request, Sent<Request, Extra, Kind>>,
  options?: Options<Params, Sent<Request, Extra, Kind>>,
): RequestFamilyOf<Params, Request, Extra, Kind>
export function requestFamily<
  F extends RequestFamily,
  Params,
  Request extends object,
  Result extends ResultOf<F>,
  Extra extends object = object,
  Kind extends string = RoleCode,
>(
  family: F,
  send: Send<Params, Request, Sent<Request, Extra, Kind>>,
  options: Options<Params, Sent<Request, Extra, Kind>> & { shape: Shape<Params, Sent<Request, Extra, Kind>, Result> },
): RequestFamilyOf<Result, Request, Extra, Kind>
export function requestFamily<Params, Request extends object, Extra extends object, Kind extends string>(
  family: RequestFamily,
  send: Send<Params, Request, Sent<Request, Extra, Kind>>,
  options: Options<Params, Sent<Request, Extra, Kind>> & {
    shape?: Shape<Params, Sent<Request, Extra, Kind>, unknown>
  } = {},
): RequestFamilyOf<unknown, Request, Extra, Kind> {
  const { shape, accepts = [], queued, withoutSession, brokenOff, outcome, puts } = options
  type Payload = Sent<Request, Extra, Kind>
  const types = actionTypes[family]

  const create = (
    request: Request,
    type?: Kind,
    ...[extra]: object extends Extra ? [extra?: Extra] : [extra: Extra]
  ) => ({
    type: types.REQUEST,
    payload: { ...extra, request, type } as Payload,
  })
  const success = (response: unknown, request?: Request) => ({ type: types.SUCCESS, response, request })
  const fail = (response: string, request?: Request): Outcome<string> => ({ type: types.FAILURE, response, request })
  const stop = () => ({ type: types.STOP })

  async function ask(sent: Payload): Promise<StoreAction[]> {
    const { request } = sent
    try {
      const reply = await send(request, sent)
      if (reply?.status === API_LOST_SESSION && !withoutSession) return [fail('', request)]
      if (!reply || ![API_SUCCESS, ...accepts].includes(reply.status))
        return [fail(reply?.message || strings.service_not_available, request)]
      const own = { type: types.SUCCESS, response: shape ? shape(reply.params, sent, reply) : reply.params, request }
      return puts ? puts(own, reply.params) : [own]
    } catch (failure) {
      return [fail(failureText(failure, brokenOff), request)]
    }
  }

  function* serve({ payload }: { payload: Payload }) {
    const ended: StoreAction[] = yield call(ask, payload)
    for (const action of ended) yield put({ ...action, ...outcome?.(payload) })
    if (ended.some(({ type, response }) => type === types.FAILURE && response === ''))
      yield call(loseSession, payload.type, payload.request)
  }

  return Object.assign(create, {
    types,
    success,
    fail,
    stop,
    serve,
    queued,
    task: oneAtATime(types, serve, { queued }),
  })
}

/** The action creators of an operation, and its task. */
export type RequestFamilyOf<Result, Request, Extra, Kind> = {
  (
    request: Request,
    type?: Kind,
    ...extra: object extends Extra ? [extra?: Extra] : [extra: Extra]
  ): {
    type: string
    payload: Sent<Request, Extra, Kind>
  }
  types: { REQUEST: string; SUCCESS: string; FAILURE: string; STOP: string }
  success: (response: Result, request?: Request) => Outcome<Result>
  fail: (response: string, request?: Request) => Outcome<string>
  stop: () => { type: string }
  queued?: boolean
  /** Serves one request out of turn and without a spinner, for tasks that need its answer. */
  serve: (action: { payload: Sent<Request, Extra, Kind> }) => Generator
  task: () => Generator
}

/** Shapes for the operations whose `SUCCESS` carries more, or less, than `params`. */
export const wholeReply = <Params>(_params: Params, _sent: unknown, reply: Reply<Params>) => reply
export const replyMessage = (_params: unknown, _sent: unknown, reply: Reply) => reply.message ?? ''
