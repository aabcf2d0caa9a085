import { combineReducers } from 'redux'
import { factOf, withFact } from './facts'
import { roles, type Role } from './roles'
import type { Leaving, StoreAction } from './slice'
import { reducers, slices, type RootState, type SliceName } from './slices'

/** What belongs to a member leaves with the member; which slices that are stands in their rows. */
export function withoutMember(state: RootState, { name }: Role, leaving: Leaving): RootState {
  const left = Object.entries(slices).map(([slice, { without }]) => [
    slice,
    without(state[slice as SliceName] as never, name, leaving),
  ])
  return { ...state, ...Object.fromEntries(left) }
}

const combined = combineReducers(reducers)

/** A member leaves by a sign-out, with a lost session, or when somebody else signs in. */
export function rootReducer(state: RootState | undefined, action: StoreAction): RootState {
  const fact = factOf(action)
  const answered: RootState = combined(state, action)
  const next = fact ? withFact(answered, fact) : answered
  if (!state || state.auth === next.auth) return next
  return Object.values(roles).reduce((left, role) => {
    const now = next.auth[role.memberId]
    // Whoever lost a session has left for good when somebody else comes, or with a sign-out.
    const { [role.lostId]: lost } = state.auth
    const before = state.auth[role.memberId] || (lost !== next.auth[role.lostId] && lost)
    if (!before || before === now) return left
    return withoutMember(left, role, next.auth[role.lostId] ? 'lostSession' : 'signOut')
  }, next)
}
