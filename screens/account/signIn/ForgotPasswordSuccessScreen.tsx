import type { StaticScreenProps } from '@react-navigation/native'
import { CREATE_SUCCESS_TEACHER } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { OutcomePage } from '@/screens/shared/page/OutcomePage'
import { useRole } from '@/state/roles'

/** Tells that the link is on its way, and leads back to the sign-in. */
export function ForgotPasswordSuccessScreen(_: StaticScreenProps<{ params: { isStudent: boolean } }>) {
  const t = useStrings()
  const navigation = useNavigation()
  const { signIn } = useRole()
  const goOn = () => {
    navigation.navigate(signIn)
    // The arrow of a sign-in that opens anew doesn't lead back to the form.
    navigation.forget(SCREENS.ForgetPasswordStudent, SCREENS.ForgetPasswordTeacher)
  }
  return (
    <OutcomePage
      title={t.forgetPassword}
      picture={CREATE_SUCCESS_TEACHER}
      texts={[t.email_forget_password_is_send]}
      button={{ text: t.back_to_homepage, onPress: goOn }}
    />
  )
}
