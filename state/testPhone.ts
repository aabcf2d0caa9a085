import { applyMiddleware, combineReducers, legacy_createStore as createStore, type UnknownAction } from 'redux'
import createSagaMiddleware from 'redux-saga'
import { configure } from '@/app/constants/config'
import type { ScreenName } from '@/app/navigation/routeNames'
import { NavigationService } from '@/app/navigation/service'
import * as dialog from '@/app/platform/dialog'
import { reducers } from './slices'
import { outcomes } from './outcomes'

/** A request as it goes out; `path` begins behind the server's name. */
export type Call = { path: string; fields: Record<string, unknown> }

type Options = { tasks: readonly (() => Generator)[]; screen?: ScreenName }

/**
 * For tests: the real store, tasks and client of a phone that shows one screen. Only what comes over the wire is made
 * up: `answer` gives a reply's body, or the whole `Response`, or throws when there is no connection.
 */
export function startPhone({ tasks, screen = 'HomeTeacher' }: Options, answer: (call: Call) => unknown) {
  configure(undefined)
  const calls: Call[] = []
  global.fetch = jest.fn(async (url: RequestInfo | URL, init?: RequestInit) => {
    const body = init?.body
    const fields = typeof body === 'string' ? JSON.parse(body) : Object.fromEntries((body as FormData | null) ?? [])
    const call = { path: String(url).replace(/^https?:\/\/[^/]+/, ''), fields }
    calls.push(call)
    const reply = await answer(call)
    return reply instanceof Response ? reply : new Response(JSON.stringify(reply))
  })

  const shown: string[][] = []
  jest.spyOn(dialog, 'showDialog').mockImplementation((title, message) => void shown.push([title, message]))
  /** The screens that were opened one after the other, and all that stood open at the last step. */
  const visited: string[] = []
  const routes: string[] = []
  NavigationService.setContainer({
    getRootState: () => ({ index: 0, routes: [{ name: screen, key: 'first' }] }),
    resetRoot({ routes: opened }) {
      routes.splice(0, Infinity, ...opened.map(({ name }) => name))
      visited.push(routes.at(-1)!)
    },
  })

  const actions: UnknownAction[] = []
  const saga = createSagaMiddleware()
  const recorder = () => (next: (action: unknown) => unknown) => (action: unknown) => {
    actions.push(action as UnknownAction)
    return next(action)
  }
  const store = createStore(combineReducers(reducers), applyMiddleware(outcomes, saga, recorder))
  const { dispatch, getState } = store
  for (const task of tasks) saga.run(task)

  const settled = (milliseconds = 10) => new Promise(done => setTimeout(done, milliseconds))
  /** Dispatches, and gives the state that the replies leave. */
  async function send(...sent: UnknownAction[]) {
    sent.forEach(dispatch)
    await settled()
    return getState()
  }
  return { store, dispatch, getState, send, settled, calls, actions, shown, visited, routes }
}

export const base = { language: 'eng', device_token: 'phone' } as const
/** Fields enough for any request about a class, for tests that don't look at them. */
export const ofLesson = {
  ...base,
  course_id: '1',
  course_class_id: '11',
  class_lession_id: '111',
  course_type_id: '1',
  year: '2027',
  month: '01',
  day: '02',
} as const
