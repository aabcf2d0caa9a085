import { useCallback, useLayoutEffect, useRef } from 'react'
import { useStore } from 'react-redux'
import { NavigationService } from '@/app/stack/service'
import { showAlert } from '@/state/alerts'
import { useRole } from '@/state/roles'
import { saveLastScreen, type LastScreen } from '@/state/session/lastScreen'
import type { RootState } from '@/state/slices'
import { useRequest } from '@/state/useRequest'
import { setFavourCourse, updateFavorite } from '@/tasks'

type Options = {
  /** Where a visitor goes on after the sign-in. */
  returnTo?: LastScreen
  success?: () => void
}

/** The hearts of a course list. `press` stays the same function, so rows that haven't changed aren't drawn again. */
export function useHeart({ returnTo, success }: Options) {
  const role = useRole()
  const { dispatch, getState } = useStore<RootState>()
  const [toggle, loading] = useRequest(setFavourCourse, { success, failure: showAlert })
  const newest = useRef(returnTo)
  useLayoutEffect(() => {
    newest.current = returnTo
  })

  const press = useCallback(
    (courseId: string, checked: boolean) => {
      if (getState().auth[role.name]) {
        // Shown at once wherever the course stands; the server hears of it right after.
        dispatch(updateFavorite(courseId, checked))
        return toggle({ course_id: courseId })
      }
      if (newest.current) dispatch(saveLastScreen(newest.current))
      NavigationService.navigate(role.signIn)
    },
    [dispatch, getState, role, toggle],
  )
  return { press, loading }
}
