import { CLOSE_GREEN, CREATE_SUCCESS_TEACHER_BLUE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { OutcomePage } from '@/screens/shared/page/OutcomePage'
import { useRole } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'

/** Both ways on lead to the notices, where the new one stands first. */
export function NoticeSentScreen() {
  const t = useStrings()
  const { type } = useRole()
  const goOn = () => resetTask(SCREENS.BoardcastNotificationTeacher, type)
  return (
    <OutcomePage
      picture={CREATE_SUCCESS_TEACHER_BLUE}
      texts={[t.create_notify]}
      onClose={goOn}
      close={{ picture: CLOSE_GREEN }}
      button={{ text: t.notify_record, onPress: goOn }}
    />
  )
}
