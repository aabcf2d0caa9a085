import { useStrings } from '@/app/i18n'
import { useNavigation } from '@/app/stack/useNavigation'
import { useBackPress } from '@/screens/shared/page/useBackPress'
import { useWhileInFront } from '@/screens/shared/page/useWhileInFront'
import { showAlertWithCancel } from '@/state/alerts'
import { useRole } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'
import type { Listing } from './listing'

/** Whoever leaves the form is asked first. */
export function useLeaving({ plan, params }: Listing) {
  const t = useStrings()
  const { type } = useRole()
  const navigation = useNavigation()
  const whileInFront = useWhileInFront()

  const leave = () => {
    // The steps that led here from a paid plan are over.
    const hasWayBack = params.courseUpdate || params.free_course || (plan && plan.isFromPuchasePlan)
    if (hasWayBack) navigation.goBack()
    else resetTask('CreateCourse', type)
  }
  const ask = () => showAlertWithCancel(t.save_remind, whileInFront(leave))
  useBackPress(ask)
  return ask
}
