import { actionTypes, type RequestFamily } from './actionTypes'

export type StoreAction = { type: string; response?: unknown }
export type Progress = { loading: boolean; cause: string }

/** Which sign-out returns a slice to its start: whole, or only the fields named. */
type SignOut<Data> = 'student' | 'teacher' | 'both' | { student?: (keyof Data)[]; teacher?: (keyof Data)[] }

/** What a family's `SUCCESS` does: fill one field, give several from the response, or store nothing. */
type Take<Data> = keyof Data | null | ((response: never, action: never) => Partial<Data>)
type Takes<Data> = { [F in RequestFamily]?: Take<Data> }

/** Changes by action type. */
type Changes<State> = Record<string, (action: never, state: State) => Partial<State>>

type Options<Data> = {
  persisted?: boolean
  signOut?: SignOut<Data>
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
  persisted: boolean
  /** For the compiler alone: which response each family hands to the slice. */
  takes?: TakesOf
}

const signOuts: Record<string, 'student' | 'teacher' | undefined> = {
  [actionTypes.AUTH_LOGOUT_STUDENT.SUCCESS]: 'student',
  [actionTypes.AUTH_LOGOUT_STUDENT.FAILURE]: 'student',
  [actionTypes.AUTH_LOGOUT_TEACHER.SUCCESS]: 'teacher',
  [actionTypes.AUTH_LOGOUT_TEACHER.FAILURE]: 'teacher',
}

const pick = <State extends object>(state: State, fields: readonly (keyof State)[]) =>
  Object.fromEntries(fields.map(field => [field, state[field]]))

/** The same record when nothing in it changes, so that nothing redraws or is saved again. */
const merge = <State extends object>(state: State, part: Partial<State>): State =>
  (Object.keys(part) as (keyof State)[]).every(field => state[field] === part[field]) ? state : { ...state, ...part }

/** A slice that the app keeps for itself: each type names what it changes. An unknown action returns the same record. */
export function localSlice<State extends object>(
  initial: State,
  changes: Changes<NoInfer<State>>,
  { persisted = false, signOut }: { persisted?: boolean; signOut?: SignOut<NoInfer<State>> } = {},
): Omit<Row<State>, 'takes'> {
  const reset = (state: State, role: 'student' | 'teacher') => {
    if (signOut === 'both' || signOut === role) return initial
    const fields = typeof signOut === 'object' ? signOut[role] : undefined
    return fields ? { ...state, ...pick(initial, fields) } : state
  }
  return {
    persisted,
    reducer(state = initial, action) {
      const change = changes[action.type]
      if (change) return merge(state, change(action as never, state))
      const role = signOuts[action.type]
      return role ? reset(state, role) : state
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
  { atRequest, atFailure, clearedBy, also, ...options }: Options<NoInfer<Data>> = {},
): Row<Data & Progress, TakesOf> {
  const changes: Record<string, (action: StoreAction) => object> = {
    [actionTypes.HIDE_LOADING.REQUEST]: () => ({ loading: false }),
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
  if (clearedBy) changes[clearedBy] = () => ({ ...data, loading: false, cause: '' })
  return localSlice<Data & Progress>({ ...data, loading: false, cause: '' }, { ...changes, ...also }, options)
}
