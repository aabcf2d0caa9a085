import { courseCreationTasks } from './courseCreation'
import { enrolmentTasks } from './enrolment'
import { historyTasks } from './histories'
import { payoutTasks } from './payout'
import { planTasks } from './plans'
import { resumeTasks } from './resumes'
import { rewardTasks } from './rewards'

export * from './courseCreation'
export * from './enrolment'
export * from './histories'
export * from './payout'
export * from './plans'
export { underWay } from './replies'
export * from './resumes'
export * from './rewards'

/** Every task of this folder, for the root task to start. */
export const moneyTasks = [
  ...enrolmentTasks,
  ...planTasks,
  ...payoutTasks,
  ...courseCreationTasks,
  ...resumeTasks,
  ...rewardTasks,
  ...historyTasks,
]
