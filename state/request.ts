import { call, put, select, spawn } from 'redux-saga/effects'
import { API_LOST_SESSION, API_SUCCESS } from '@/api/codes'
import type { BaseRequest, Reply } from '@/api/endpoint'
import type { RoleCode } from '@/app/constants/codes'
import { strings, type TextKey } from '@/app/i18n'
import { actionTypes, type RequestFamily } from './actionTypes'
import { failureText } from './failureText'
import { askerOf, holdsToken, isSignedIn, loseSession, type Asker } from './session/lostSession'
import type { StoreAction } from './slice'
import type { ResultOf } from './slices'
import { operation, type Kind as OperationKind, type Task } from './tasks'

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
  /**
   * For what strangers may ask too: a lost session is told as a failure, nobody is led to the sign-in, and the next press
   * goes out without it.
   */
  atLostSession?: 'forgets'
  /** Stands in for the usual text when a call breaks off. */
  brokenOff?: TextKey | ((sent: SentAction) => TextKey | undefined)
  /** Further fields that both outcomes carry. */
  outcome?: (sent: SentAction) => object
  /** All that a success puts, in order, when it changes further slices; `own` is the family's `SUCCESS`. */
  puts?: (own: Outcome, params: Params) => StoreAction[]
}

/**
 * One declaration gives an operation its action creators and its task. `does` tells whether it reads, acts or queues,
 * which decides what becomes of a second request. `SUCCESS` carries the reply's `params`, or what `shape` makes of it.
 */
export function requestFamily<
  F extends RequestFamily,
  Params extends ResultOf<F>,
  Request extends object,
  Extra extends object = object,
  Kind extends string = RoleCode,
>(
  does: OperationKind,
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
  does: OperationKind,
  family: F,
  send: Send<Params, Request, Sent<Request, Extra, Kind>>,
  options: Options<Params, Sent<Request, Extra, Kind>> & { shape: Shape<Params, Sent<Request, Extra, Kind>, Result> },
): RequestFamilyOf<Result, Request, Extra, Kind>
export function requestFamily<Params, Request extends object, Extra extends object, Kind extends string>(
  does: OperationKind,
  family: RequestFamily,
  send: Send<Params, Request, Sent<Request, Extra, Kind>>,
  options: Options<Params, Sent<Request, Extra, Kind>> & {
    shape?: Shape<Params, Sent<Request, Extra, Kind>, unknown>
  } = {},
): RequestFamilyOf<unknown, Request, Extra, Kind> {
  const { shape, accepts = [], atLostSession, brokenOff, outcome, puts } = options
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

  type Ended = { actions: StoreAction[]; lost?: boolean }
  async function ask(sent: Payload): Promise<Ended> {
    const { request } = sent
    try {
      const reply = await send(request, sent)
      if (!reply || ![API_SUCCESS, ...accepts].includes(reply.status)) {
        const cause = reply?.message || strings.service_not_available
        return { actions: [fail(cause, request)], lost: reply?.status === API_LOST_SESSION }
      }
      const own = { type: types.SUCCESS, response: shape ? shape(reply.params, sent, reply) : reply.params, request }
      return { actions: puts ? puts(own, reply.params) : [own] }
    } catch (failure) {
      const otherwise = typeof brokenOff === 'function' ? brokenOff(sent) : brokenOff
      return { actions: [fail(failureText(failure, otherwise), request)] }
    }
  }

  function* serve({ payload }: { payload: Payload }) {
    const request: Request & Partial<BaseRequest> = payload.request
    const asker: Asker | undefined = yield select(askerOf, request, payload.type)
    const { actions, lost }: Ended = yield call(ask, payload)
    // Nothing reaches the phone that answers somebody who has gone.
    const hasLeft = !!asker && !((yield select(isSignedIn, asker)) as boolean)
    const loses = lost && !!asker && ((yield select(holdsToken, asker)) as boolean)
    const isQuiet = hasLeft || (loses && !atLostSession)
    for (const action of isQuiet ? [fail('', payload.request)] : actions)
      yield put({ ...action, ...outcome?.(payload) })
    // On its own, so that the operation is free for whoever signs in next.
    if (loses) yield spawn(loseSession, asker, atLostSession === 'forgets')
  }

  return Object.assign(create, {
    types,
    success,
    fail,
    stop,
    does,
    serve,
    task: operation(does, types, serve),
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
  does: OperationKind
  /** Serves one request out of turn and without a spinner, for tasks that need its answer. */
  serve: (action: { payload: Sent<Request, Extra, Kind> }) => Generator
  task: Task
}

/** Shapes for the operations whose `SUCCESS` carries more, or less, than `params`. */
export const wholeReply = <Params>(_params: Params, _sent: unknown, reply: Reply<Params>) => reply
export const replyMessage = (_params: unknown, _sent: unknown, reply: Reply) => reply.message ?? ''
