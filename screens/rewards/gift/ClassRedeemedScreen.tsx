import { COLORS } from '@/app/constants/colors'
import { CREATE_SUCCESS_TEACHER } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { OutcomePage } from '@/screens/shared/page/OutcomePage'
import { useRole } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'

/** Stamps have bought a place in a class. */
export function ClassRedeemedScreen() {
  const t = useStrings()
  const role = useRole()
  return (
    <OutcomePage
      picture={CREATE_SUCCESS_TEACHER}
      pictureSize={1 / 3}
      texts={[
        { text: t.course_successfully_redeemed, size: 'large', color: COLORS.YELLOW_DARK },
        { text: t.checkYourEmailForTheConfirmation, size: 'large' },
      ]}
      close={{ color: COLORS.YELLOW_DARK }}
      onClose={() => resetTask(role.profile, role.type)}
    />
  )
}
