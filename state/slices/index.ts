import type { RequestFamily } from '../actionTypes'
import { auth } from '../session/auth'
import { lastScreenSlice } from '../session/lastScreen'
import type { Row } from '../slice'
import { classes } from './classes'
import { courses } from './courses'
import { discovery } from './discovery'
import { local } from './local'
import { members } from './members'
import { messages } from './messages'
import { outbox, typedChats } from './outbox'
import { payments } from './payments'
import { reference } from './reference'
import { resumes } from './resumes'
import { rewards } from './rewards'

/**
 * Every slice of the store. What is persisted and what a sign-out empties are options of its row. Pages draw the answers to
 * their own questions, so many of these agreed names are read by nobody, and a new operation needs none.
 */
export const slices = {
  auth,
  saveLastScreen: lastScreenSlice,
  ...local,
  ...discovery,
  ...reference,
  ...members,
  ...courses,
  ...payments,
  ...rewards,
  ...resumes,
  ...classes,
  ...messages,
  outbox,
  typedChats,
}
type Slices = typeof slices
export type SliceName = keyof Slices

export const reducers = Object.fromEntries(Object.entries(slices).map(([name, { reducer }]) => [name, reducer])) as {
  [Name in SliceName]: Slices[Name]['reducer']
}
export type RootState = { [Name in SliceName]: ReturnType<Slices[Name]['reducer']> }

export const persistedSlices = Object.entries(slices).flatMap(([name, { persisted }]) =>
  persisted ? [name as SliceName] : [],
)

/** What each family's `SUCCESS` must carry, read from the slices that store it. */
type Stored<State, Take> = Take extends keyof State
  ? State[Take]
  : Take extends (response: infer Response, ...rest: never) => unknown
    ? Response
    : unknown
type Responses = {
  [Name in SliceName]: Slices[Name] extends Row<infer State, infer Takes>
    ? { [F in keyof Takes]: Stored<State, Takes[F]> }
    : never
}[SliceName]
export type ResultOf<F extends RequestFamily> =
  Extract<Responses, Record<F, unknown>> extends Record<F, infer Response> ? Response : unknown
