import { useStrings } from '@/app/i18n'
import { useBackPress } from '@/app/navigation/useBackPress'
import { useNavigation } from '@/app/navigation/useNavigation'
import { showAlertWithCancel } from '@/state/alerts'
import type { Form } from '@/state/form'
import { useRole } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'
import type { CourseForm } from './courseForm'
import type { Listing } from './listing'
import { useKeptDraft } from './useKeptDraft'

/** Whoever leaves the form is asked first, and finds it again with its plan. */
export function useLeaving(form: Form<CourseForm>, listing: Listing) {
  const t = useStrings()
  const { type } = useRole()
  const navigation = useNavigation()
  const keep = useKeptDraft(form, listing)
  const { plan, params } = listing

  const leave = () => {
    keep()
    // The steps that led here from a paid plan are over.
    const hasWayBack = params.courseUpdate || params.free_course || (plan && plan.isFromPuchasePlan)
    if (hasWayBack) navigation.goBack()
    else resetTask('CreateCourse', type)
  }
  const ask = () => showAlertWithCancel(t.save_remind, leave)
  useBackPress(ask)
  return ask
}
