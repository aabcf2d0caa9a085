import { CLOSE_GREEN, CREATE_SUCCESS_TEACHER_BLUE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { useNavigation } from '@/app/stack/useNavigation'
import { OutcomePage } from '@/screens/shared/page/OutcomePage'
import { useRole } from '@/state/roles'

/** Welcomes a new tutor, whose tab bar comes next. */
export function TeacherRegisteredScreen() {
  const t = useStrings()
  const { tabBar } = useRole()
  const navigation = useNavigation()
  const goOn = () => navigation.navigate(tabBar)
  return (
    <OutcomePage
      picture={CREATE_SUCCESS_TEACHER_BLUE}
      texts={[t.registration_successful, t.send_mail_confirm_register]}
      close={{ picture: CLOSE_GREEN }}
      onClose={goOn}
      button={{ text: t.createACourse, onPress: goOn, testID: 'btnCourseManagement' }}
    />
  )
}
