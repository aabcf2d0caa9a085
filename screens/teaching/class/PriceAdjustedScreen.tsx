import { CLOSE_GREEN, CREATE_SUCCESS_TEACHER_BLUE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { OutcomePage } from '@/screens/shared/page/OutcomePage'
import { useRole } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'

export function PriceAdjustedScreen() {
  const t = useStrings()
  const { type } = useRole()
  return (
    <OutcomePage
      picture={CREATE_SUCCESS_TEACHER_BLUE}
      texts={[t.adjust_price_success]}
      onClose={() => resetTask(SCREENS.CourseTeacher, type)}
      close={{ picture: CLOSE_GREEN }}
    />
  )
}
