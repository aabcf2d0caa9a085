import type { RoleCode } from '@/app/constants/codes'
import type { ScreenName } from '@/app/stack/routeNames'
import { actionTypes } from '../actionTypes'
import { localSlice } from '../slice'

/** Where somebody was going who had to sign in first. The next sign-in of that role goes on there. */
export type LastScreen = {
  screen: ScreenName
  params?: unknown
  /** What the screen reads beside its params record. */
  beside?: object
  /** The student's, if left out. */
  type?: RoleCode
}

export const saveLastScreen = (screen: LastScreen | '') => ({ type: actionTypes.SAVE_LAST_SCREEN.SUCCESS, screen })
export const resetLastScreen = () => saveLastScreen('')

export const lastScreenSlice = localSlice(
  { lastScreen: '' as LastScreen | '' },
  {
    [actionTypes.SAVE_LAST_SCREEN.SUCCESS]: ({ screen }: ReturnType<typeof saveLastScreen>) => ({ lastScreen: screen }),
  },
  { owner: 'phone' },
)
