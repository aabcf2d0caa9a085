import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux'
import createSagaMiddleware from 'redux-saga'
import { all, call } from 'redux-saga/effects'
import { sessionTasks } from '@/state/session'
import { reducers } from '@/state/slices'
import { outcomes } from '@/state/outcomes'
import { accountTasks } from '@/tasks/accounts'
import { classTasks } from '@/tasks/classes'
import { moneyTasks } from '@/tasks/money'
import { restorable, restore } from './persistence'

function* rootTask() {
  yield all([...sessionTasks, ...accountTasks, ...moneyTasks, ...classTasks].map(task => call(task)))
}

const taskRunner = createSagaMiddleware()

export const store = createStore(restorable(combineReducers(reducers)), applyMiddleware(outcomes, taskRunner))
taskRunner.run(rootTask)

/** Whether the last run's state is back, or could not be read. */
export const saved = { isBack: false, whenBack: restore(store).then(() => void (saved.isBack = true)) }
