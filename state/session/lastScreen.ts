import type { ScreenName } from '@/app/navigation/routeNames'
import { actionTypes } from '../actionTypes'
import { localSlice } from '../slice'

/** Where a signed-out user was going; the next student sign-in goes on there. */
export type LastScreen = { screen: ScreenName; params?: unknown }

export const saveLastScreen = (screen: LastScreen | '') => ({ type: actionTypes.SAVE_LAST_SCREEN.SUCCESS, screen })
export const resetLastScreen = () => saveLastScreen('')

export const lastScreenSlice = localSlice(
  { lastScreen: '' as LastScreen | '' },
  {
    [actionTypes.SAVE_LAST_SCREEN.SUCCESS]: ({ screen }: ReturnType<typeof saveLastScreen>) => ({ lastScreen: screen }),
  },
  { signOut: 'both' },
)
