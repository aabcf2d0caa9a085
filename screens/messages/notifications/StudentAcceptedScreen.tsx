import { COLORS } from '@/app/constants/colors'
import { CLOSE_GREEN, CREATE_SUCCESS_TEACHER } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { OutcomePage } from '@/screens/shared/page/OutcomePage'
import { useRole } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'

/** The teacher has taken a student into a class. */
export function StudentAcceptedScreen() {
  const t = useStrings()
  const { type } = useRole()
  return (
    <OutcomePage
      picture={CREATE_SUCCESS_TEACHER}
      pictureSize={1 / 3}
      texts={[
        { text: t.thank_you_for_the_confirmation, size: 'large', color: COLORS.BLUE },
        t.we_have_sent_you_a_confirmation_email,
      ]}
      onClose={() => resetTask(SCREENS.NotifyTeacher, type)}
      close={{ picture: CLOSE_GREEN }}
      button={{ text: t.courseManagement, onPress: () => resetTask(SCREENS.CourseTeacher, type) }}
    />
  )
}
