import { useCallback, useLayoutEffect, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { NavigationService } from '@/app/navigation/service'
import { useBaseRequest } from '@/state/baseRequest'
import { useRole } from '@/state/roles'
import { saveLastScreen, type LastScreen } from '@/state/session/lastScreen'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { setFavourCourse, updateFavorite } from '@/tasks/accounts'

type Options = {
  /** Shows the new mark at once; the server hears of it right after. */
  flip?: (courseId: string, checked: boolean) => void
  /** Where a visitor goes on after the sign-in. */
  returnTo?: LastScreen
  success?: () => void
  failure?: (cause: string) => void
}

/** The hearts of a course list. `press` stays the same function, so rows that haven't changed aren't drawn again. */
export function useHeart(options: Options) {
  const role = useRole()
  const base = useBaseRequest()
  const dispatch = useDispatch()
  const { loading } = useSlice('setFavourCourse')
  const toggle = useRequest(setFavourCourse, options)
  const latest = useRef(options)
  useLayoutEffect(() => {
    latest.current = options
  })

  const press = useCallback(
    (courseId: string, checked: boolean) => {
      const { flip, returnTo } = latest.current
      const request = { ...base(role.type), course_id: courseId }
      if (!request.token) {
        if (returnTo) dispatch(saveLastScreen(returnTo))
        return NavigationService.navigate(role.signIn)
      }
      flip?.(courseId, checked)
      // The server turns the mark over whatever the phone shows, so the home page must not keep an old heart.
      dispatch(updateFavorite(courseId, checked))
      toggle(request, role.type)
    },
    [base, dispatch, role, toggle],
  )
  return { press, loading }
}
