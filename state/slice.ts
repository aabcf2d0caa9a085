import { actionTypes, type RequestFamily } from './actionTypes'
import { keepSame } from './keepSame'
import type { Role } from './roles'

export type StoreAction = { type: string; response?: unknown }
export type Progress = { loading: boolean; cause: string }

/**
 * Whom a slice's content belongs to. When that member leaves, it returns to its start: whole, or only the fields named.
 * What belongs to the phone stays.
 */
export type Owner<Data> = Role['name'] | 'both' | 'phone' | Record<Role['name'], (keyof Data)[]>
/** How a member goes. After a lost session mostly the same person comes back. */
export type Leaving = 'signOut' | 'lostSession'

/** What a family's `SUCCESS` does: fill one field, give several from the response, or store nothing. */
type Take<Data> = keyof Data | null | ((response: never, action: never) => Partial<Data>)
type Takes<Data> = { [F in RequestFamily]?: Take<Data> }

/** What was under way has ended with the last run of the app. */
export const hideLoading = () => ({ type: actionTypes.HIDE_LOADING.REQUEST })
/** A page couldn't draw what the server has said: what the phone keeps of that is asked for anew. */
export const forgetReplies = () => ({ type: 'FORGET_REPLIES' })

/** Changes by action type. */
type Changes<State> = Record<string, (action: never, state: State) => Partial<State>>

type Persisted = boolean | 'atLeisure'

type Keeping<Data> = {
  owner: Owner<Data>
  /** `atLeisure`: each letter changes it, so it is written with another change, or when the app is left. */
  persisted?: Persisted
  /** For words and choices, which only a sign-out takes away. */
  outlivesSession?: boolean
}
type Options<Data> = Keeping<Data> & {
  /** What a `REQUEST` empties: its own field, or the values given for a family. */
  atRequest?: 'emptied' | { [F in RequestFamily]?: Partial<Data> }
  atFailure?: 'emptied'
  /** The `CLEAR` type that returns the slice to its start. */
  clearedBy?: string
  /** Types beyond the families' own: local corrections. */
  also?: Changes<Data & Progress>
}

export type Row<State, TakesOf = unknown> = {
  reducer: (state: State | undefined, action: StoreAction) => State
  /** What is left when a member has gone. */
  without: (state: State, role: Role['name'], leaving: Leaving) => State
  persisted: Persisted
  /** For the compiler alone: which response each family hands to the slice. */
  takes?: TakesOf
}

const pick = <State extends object>(state: State, fields: readonly (keyof State)[]) =>
  Object.fromEntries(fields.map(field => [field, state[field]]))

const merge = <State extends object>(state: State, part: Partial<State>): State =>
  keepSame(state, { ...state, ...part })

/** A slice that the app keeps for itself: each type names what it changes. An unknown action returns the same record. */
export function localSlice<State extends object>(
  initial: State,
  changes: Changes<NoInfer<State>>,
  { owner, persisted = false, outlivesSession = false }: Keeping<NoInfer<State>>,
): Omit<Row<State>, 'takes'> {
  return {
    persisted,
    reducer(state = initial, action) {
      const change = changes[action.type]
      return change ? merge(state, change(action as never, state)) : state
    },
    without(state, role, leaving) {
      if (outlivesSession && leaving === 'lostSession') return state
      if (owner === 'both' || owner === role) return initial
      return typeof owner === 'object' ? merge(state, pick(initial, owner[role]) as Partial<State>) : state
    },
  }
}

/**
 * A slice that mirrors server operations: `REQUEST` starts the spinner and clears the cause, `SUCCESS` stores the
 * response, `FAILURE` its text.
 */
export function requestSlice<Data extends object, const TakesOf extends Takes<Data>>(
  data: Data,
  takes: TakesOf,
  { atRequest, atFailure, clearedBy, also, ...keeping }: Options<NoInfer<Data>>,
): Row<Data & Progress, TakesOf> {
  const changes: Record<string, (action: StoreAction) => object> = {
    [hideLoading().type]: () => ({ loading: false }),
  }
  for (const family of Object.keys(takes) as (RequestFamily & keyof TakesOf)[]) {
    const take: Take<Data> | undefined = takes[family]
    const field = typeof take === 'function' || !take ? undefined : take
    const emptied = atRequest === 'emptied' ? pick(data, field ? [field] : []) : atRequest?.[family]
    const store = (action: StoreAction) =>
      typeof take === 'function'
        ? take(action.response as never, action as never)
        : field && { [field]: action.response }
    const { REQUEST, SUCCESS, FAILURE } = actionTypes[family]
    changes[REQUEST] = () => ({ loading: true, cause: '', ...emptied })
    changes[SUCCESS] = action => ({ loading: false, cause: '', ...store(action) })
    changes[FAILURE] = action => ({ loading: false, cause: action.response, ...(atFailure && data) })
  }
  // What was read can be read again.
  if (keeping.persisted || Object.keys(takes).every(family => /^(GET|CHECK)_/.test(family)))
    changes[forgetReplies().type] = () => data
  if (clearedBy) changes[clearedBy] = () => ({ ...data, loading: false, cause: '' })
  return localSlice<Data & Progress>({ ...data, loading: false, cause: '' }, { ...changes, ...also }, keeping)
}
