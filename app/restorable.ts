import type { UnknownAction } from 'redux'
import { isRecord } from '@/state/keepSame'
import type { Role } from '@/state/roles'
import { withoutMember } from '@/state/rootReducer'
import type { Auth } from '@/state/session/auth'
import { hideLoading } from '@/state/slice'
import type { RootState, SliceName } from '@/state/slices'

/** Slices as they were read back from the phone. */
export type Saved = { auth?: Partial<Auth> } & Record<string, unknown>
/** `gone` are the members whose session the phone has lost. */
type Restored = { slices: Saved; gone: Role[] }

const RESTORE = 'RESTORE'
export const takeOver = (restored: Restored) => ({ type: RESTORE, ...restored })
const isRestore = (action: UnknownAction): action is ReturnType<typeof takeOver> => action.type === RESTORE

type Reducer<State> = (state: State | undefined, action: UnknownAction) => State

/**
 * Whether a stored value is of the kind that the app starts with, so that screens can draw it. An empty text also stands
 * for a record that is still to come, and nothing at all for a list.
 */
function fits(stored: unknown, start: unknown): boolean {
  if (stored === undefined || stored === start) return true
  if (Array.isArray(start) || start === null)
    return Array.isArray(stored) && stored.every(row => typeof row === 'object' && row !== null)
  if (start === '') return typeof stored === 'string' || (typeof stored === 'object' && stored !== null)
  if (isRecord(start)) return isRecord(stored) && Object.keys(start).every(key => fits(stored[key], start[key]))
  return typeof stored === typeof start
}

/** Takes over what was read back; a slice that could not be read, or has another shape by now, keeps its first value. */
export const restorable =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state, action) => {
    if (!state || !isRestore(action)) return reducer(state, action)
    const known = Object.entries(action.slices).filter(
      ([name, slice]) => name in state && isRecord(slice) && fits(slice, state[name as SliceName]),
    )
    const restored = {
      ...state,
      ...Object.fromEntries(
        known.map(([name, slice]) => [name, { ...state[name as SliceName], ...(slice as object) }]),
      ),
    }
    const still = reducer(restored, hideLoading())
    return action.gone.reduce((left, role) => withoutMember(left, role, 'lostSession'), still)
  }
