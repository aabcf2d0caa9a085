import { accountCheckTasks } from './accountChecks'
import { catalogueTasks } from './catalogue'
import { counterTasks } from './counters'
import { discoveryTasks } from './discovery'
import { favouriteTasks } from './favourites'
import { profileTasks } from './profiles'
import { registrationTasks } from './registration'
import { reviewTasks } from './reviews'
import { settingTasks } from './settings'
import { teachingTasks } from './teaching'

export * from './accountChecks'
export * from './catalogue'
export * from './counters'
export * from './discovery'
export * from './favourites'
export * from './profiles'
export * from './registration'
export * from './reviews'
export * from './settings'
export * from './teaching'

/** Every task of this folder, for the root task to start. */
export const accountTasks = [
  ...accountCheckTasks,
  ...catalogueTasks,
  ...counterTasks,
  ...discoveryTasks,
  ...favouriteTasks,
  ...profileTasks,
  ...registrationTasks,
  ...reviewTasks,
  ...settingTasks,
  ...teachingTasks,
]
