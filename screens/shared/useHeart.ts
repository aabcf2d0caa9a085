import { useCallback, useLayoutEffect, useRef } from 'react'
import { useStore } from 'react-redux'
import { NavigationService } from '@/app/navigation/service'
import { showAlert } from '@/state/alerts'
import { useRole } from '@/state/roles'
import { saveLastScreen, type LastScreen } from '@/state/session/lastScreen'
import type { RootState } from '@/state/slices'
import { useRequest } from '@/state/useRequest'
import { getHomePage, setFavourCourse, updateFavorite } from '@/tasks'

type Options = {
  /** Shows the new mark at once; the server hears of it right after. */
  flip?: (courseId: string, checked: boolean) => void
  /** Where a visitor goes on after the sign-in. */
  returnTo?: LastScreen
  success?: () => void
}

/** The hearts of a course list. `press` stays the same function, so rows that haven't changed aren't drawn again. */
export function useHeart(options: Options) {
  const role = useRole()
  const store = useStore<RootState>()
  const { dispatch } = store
  const latest = useRef(options)
  useLayoutEffect(() => {
    latest.current = options
  })

  const shown = useRef(new Map<string, boolean>())
  const show = useCallback(
    (courseId: string, checked: boolean) => {
      shown.current.set(courseId, checked)
      latest.current.flip?.(courseId, checked)
      // The server turns the mark over whatever the phone shows, so the home page must not keep an old heart.
      dispatch(updateFavorite(courseId, checked))
    },
    [dispatch],
  )
  /** The courses whose hearts are on their way. The server hears of them one by one and answers in that order. */
  const pressed = useRef<string[]>([])
  const [toggle, loading] = useRequest(setFavourCourse, {
    success() {
      pressed.current.shift()
      options.success?.()
    },
    failure(cause) {
      const refused = pressed.current.shift()
      if (refused) show(refused, !shown.current.get(refused))
      showAlert(cause)
    },
    // Nobody knows which way it stands now. Open lists ask the server by themselves, the home page does not.
    unanswered(cause) {
      pressed.current.shift()
      showAlert(cause)
      dispatch(getHomePage({}, role.type))
    },
    lost: () => void (pressed.current = []),
  })

  const press = useCallback(
    (courseId: string, checked: boolean) => {
      if (store.getState().auth[role.name]) {
        show(courseId, checked)
        pressed.current.push(courseId)
        return toggle({ course_id: courseId })
      }
      if (latest.current.returnTo) dispatch(saveLastScreen(latest.current.returnTo))
      NavigationService.navigate(role.signIn)
    },
    [dispatch, role, show, store, toggle],
  )
  return { press, loading }
}
