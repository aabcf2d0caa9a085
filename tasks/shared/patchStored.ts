import { put, select } from 'redux-saga/effects'
import type { StoreAction } from '@/state/slice'
import type { RootState } from '@/state/slices'
import { onEvery } from '@/state/tasks'

/**
 * Corrects a list that the store holds, without a server call: `change` gives the corrected value, or nothing when
 * there is nothing to correct; `store` makes the action that puts it back.
 */
export const patchStored = <Action extends StoreAction, Held, Corrected extends Held>(
  type: string,
  held: (state: RootState) => Held,
  change: (held: Held, action: Action) => Corrected | undefined,
  store: (corrected: Corrected) => StoreAction,
) =>
  onEvery<Action>(type, function* (action) {
    const corrected = change((yield select(held)) as Held, action)
    if (corrected !== undefined) yield put(store(corrected))
  })
