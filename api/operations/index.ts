import { courses } from './courses'
import { members } from './members'
import { messages } from './messages'
import { payments } from './payments'
import { reference } from './reference'
import { rewards } from './rewards'

/** Every operation of the marketplace's server, one line each. */
export const operations = { ...members, ...courses, ...payments, ...rewards, ...messages, ...reference }
export type Operations = typeof operations
export type OperationName = keyof Operations
