import type { Task } from 'redux-saga'
import { actionChannel, call, cancel, fork, put, select, take, takeEvery } from 'redux-saga/effects'
import { failureText } from './failureText'
import type { StoreAction } from './slice'
import type { RootState } from './slices'

type Fail = (cause: string) => StoreAction

/** An error in one handler, or in a screen that hears its outcome, must not end the tasks of all operations. */
const guarded = <Action>(handler: (action: Action) => unknown, fail?: Fail) =>
  function* (action: Action) {
    try {
      yield call(handler, action)
    } catch (failure) {
      console.error(failure)
      if (fail) yield put(fail(failureText(failure)))
    }
  }

/**
 * Serves a type's actions one at a time, for good. One that comes while another is served is dropped, or waits its
 * turn when `queued`. `stop` drops what is being served and starts anew.
 */
export const oneAtATime = <Action>(
  { REQUEST, STOP }: { REQUEST: string; STOP: string },
  serve: (action: Action) => Generator,
  { queued = false } = {},
) =>
  function* task() {
    const serveNext = guarded(serve)
    while (true) {
      const serving: Task = yield fork(function* () {
        const source: string = queued ? yield actionChannel(REQUEST) : REQUEST
        while (true) {
          const action: Action = yield take(source)
          yield call(serveNext, action)
        }
      })
      yield take(STOP)
      yield cancel(serving)
    }
  }

/**
 * A follow-up: runs for every action of a type, whoever dispatched it, without waiting for the one before. `fail` makes
 * the operation's failure of one that breaks off.
 */
export const onEvery = <Action extends StoreAction>(type: string, handler: (action: Action) => unknown, fail?: Fail) =>
  function* task() {
    yield takeEvery(type, guarded(handler, fail))
  }

/**
 * Corrects a list that the store holds, without a server call: `change` gives the corrected value, or nothing when
 * there is nothing to correct; `store` makes the action that puts it back.
 */
export const patchStored = <Action extends StoreAction, Held, Corrected extends Held>(
  type: string,
  held: (state: RootState) => Held,
  change: (held: Held, action: Action) => Corrected | undefined,
  store: (corrected: Corrected) => StoreAction,
) =>
  onEvery<Action>(type, function* (action) {
    const corrected = change((yield select(held)) as Held, action)
    if (corrected !== undefined) yield put(store(corrected))
  })
