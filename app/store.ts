import { applyMiddleware, legacy_createStore as createStore } from 'redux'
import createSagaMiddleware from 'redux-saga'
import { outcomes } from '@/state/outcomes'
import { rootReducer } from '@/state/rootReducer'
import * as session from '@/state/session'
import { runTasks, tasksOf } from '@/state/tasks'
import * as tasks from '@/tasks'
import { restore } from './persistence'
import { restorable } from './restorable'

const taskRunner = createSagaMiddleware()

export const store = createStore(restorable(rootReducer), applyMiddleware(outcomes, taskRunner))
taskRunner.run(runTasks, tasksOf({ ...session, ...tasks }))

/** Whether the last run's state is back, or could not be read. */
export const saved = { isBack: false, whenBack: restore(store).then(() => void (saved.isBack = true)) }
