import { applyMiddleware, legacy_createStore as createStore } from 'redux'
import createSagaMiddleware from 'redux-saga'
import { rootReducer } from '@/state/rootReducer'
import { sessionTasks } from '@/state/session'
import { runTasks } from '@/state/tasks'
import { outcomes } from '@/state/outcomes'
import { accountTasks } from '@/tasks/accounts'
import { classTasks } from '@/tasks/classes'
import { moneyTasks } from '@/tasks/money'
import { restorable, restore } from './persistence'

const taskRunner = createSagaMiddleware()

export const store = createStore(restorable(rootReducer), applyMiddleware(outcomes, taskRunner))
taskRunner.run(runTasks, [...sessionTasks, ...accountTasks, ...moneyTasks, ...classTasks])

/** Whether the last run's state is back, or could not be read. */
export const saved = { isBack: false, whenBack: restore(store).then(() => void (saved.isBack = true)) }
