import { applyMiddleware, legacy_createStore as createStore, type UnknownAction } from 'redux'
import createSagaMiddleware from 'redux-saga'
import { configure } from '@/app/constants/config'
import * as dialog from '@/app/platform/dialog'
import type { ScreenName } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { outcomes } from './outcomes'
import { rootReducer } from './rootReducer'
import { runTasks, type Task } from './tasks'

/** A request as it goes out; `path` begins behind the server's name. */
export type Call = { path: string; fields: Record<string, unknown> }

type Options = { tasks: readonly Task[]; screen?: ScreenName }

/** All that can go on without a reply or the clock has done so. */
const turn = () => new Promise<void>(done => setImmediate(done))

/**
 * For tests: the real store, tasks and client of a phone that shows one screen. Only what comes over the wire is made
 * up: `answer` gives a reply's body, or the whole `Response`, or throws when there is no connection.
 */
export function startPhone({ tasks, screen = 'HomeTeacher' }: Options, answer: (call: Call) => unknown) {
  configure(undefined)
  // Alerts, delays and time-outs wait until a test lets the time pass.
  jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'performance', 'queueMicrotask', 'setImmediate'] })
  const calls: Call[] = []
  let underWay = 0
  global.fetch = jest.fn(async (url: RequestInfo | URL, init?: RequestInit) => {
    const body = init?.body
    const fields = typeof body === 'string' ? JSON.parse(body) : Object.fromEntries((body as FormData | null) ?? [])
    const call = { path: String(url).replace(/^https?:\/\/[^/]+/, ''), fields }
    calls.push(call)
    underWay++
    try {
      const reply = await answer(call)
      const [ok, text] = reply instanceof Response ? [reply.ok, await reply.text()] : [true, JSON.stringify(reply)]
      return { ok, text: async () => text } as Response
    } finally {
      underWay--
    }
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
  const store = createStore(rootReducer, applyMiddleware(outcomes, saga, recorder))
  const { dispatch, getState } = store
  saga.run(runTasks, tasks)

  /** Ends when no call is under way. */
  async function settled() {
    do await turn()
    while (underWay)
    await turn()
  }
  /** Lets time pass for what waits, such as an alert. */
  async function pass(milliseconds: number) {
    jest.advanceTimersByTime(milliseconds)
    await settled()
  }
  /** Dispatches, and gives the state that the replies leave. */
  async function send(...sent: UnknownAction[]) {
    sent.forEach(dispatch)
    await settled()
    return getState()
  }
  return { store, dispatch, getState, send, settled, turn, pass, calls, actions, shown, visited, routes }
}

export const base = { language: 'eng', device_token: 'phone', token: '' } as const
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
