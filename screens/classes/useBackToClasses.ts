import { SCREENS, type ScreenName } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { useRole } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'

/**
 * Leads a teacher from a page that is done with to the classes. Whoever has opened another page over it meanwhile stays
 * there, and won't come back to those in `done`: the page and what led to it.
 */
export function useBackToClasses(...done: ScreenName[]) {
  const { type } = useRole()
  const { isFocused, forget } = useNavigation()
  return () => (isFocused() ? resetTask(SCREENS.CourseTeacher, type, null) : forget(...done))
}
