import { call, fork, put, take } from 'redux-saga/effects'
import { failureText } from './failureText'
import type { StoreAction } from './slice'

type Handler = (action: never) => Generator
/** What is done for the actions of some types; called anew for each run of the app. */
export type Task = () => Record<string, Handler>

/** The tasks of whatever modules export: of operations, and lists of what follows them. */
export const tasksOf = (exported: object) =>
  Object.values(exported).flatMap((made: { task?: Task } | Task[] | undefined) =>
    Array.isArray(made) ? made : (made?.task ?? []),
  )

/** Runs all tasks. Each action is handed to those that serve its type, so the others cost nothing. */
export function* runTasks(tasks: readonly Task[]) {
  const serving = new Map<string, Handler[]>()
  for (const task of tasks)
    for (const [type, handler] of Object.entries(task())) serving.set(type, [...(serving.get(type) ?? []), handler])
  while (true) {
    const action: StoreAction = yield take('*')
    for (const handler of serving.get(action.type) ?? []) yield fork(handler, action as never)
  }
}

type Fail = (cause: string) => StoreAction

/** An error in one handler, or in a screen that hears its outcome, must not end the tasks of all operations. */
export const guarded = <Args extends unknown[]>(handler: (...args: Args) => unknown, fail?: Fail) =>
  function* (...args: Args) {
    try {
      yield call(handler, ...args)
    } catch (failure) {
      console.error(failure)
      if (fail) yield put(fail(failureText(failure)))
    }
  }

/**
 * A follow-up: runs for every action of a type, whoever dispatched it, without waiting for the one before. `fail` makes
 * the operation's failure of one that breaks off.
 */
export const onEvery =
  <Action extends StoreAction>(type: string, handler: (action: Action) => unknown, fail?: Fail): Task =>
  () => ({ [type]: guarded(handler, fail) })
