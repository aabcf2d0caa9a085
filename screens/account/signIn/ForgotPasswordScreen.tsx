import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { checkNull, validateEmail } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { keyboard } from '@/app/platform/keyboard'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { forgetPassword } from '@/tasks'
import { FieldError } from '@/ui/FieldError'
import { KVBorderedInput } from '@/ui/KVBorderedInput'
import { KVButton } from '@/ui/KVButton'
import { KVText } from '@/ui/KVText'

/** Has the server mail a link with which a member sets a new password. */
export function ForgotPasswordScreen() {
  const t = useStrings()
  const role = useRole()
  const navigation = useNavigation()
  const [email, setEmail] = useState('')
  const [error, setError] = useState('')

  const [ask, loading] = useRequest(forgetPassword, {
    success: () => navigation.navigate(SCREENS.ForgetPasswordSuccess, { params: { isStudent: role.isStudent } }),
    failure: setError,
  })
  const change = (text: string) => {
    setEmail(text)
    setError(text ? '' : t.please_input_email_address)
  }
  const send = () => {
    setError('')
    if (checkNull(email)) return setError(t.please_input_email_address)
    if (!validateEmail(email)) return setError(t.invalid_email_format)
    keyboard.dismiss()
    ask({ email })
  }

  return (
    <ScreenFrame title={t.forgetPassword} loading={loading} scroll contentStyle={styles.form}>
      <KVText size="medium" style={styles.label}>
        {t.email_address}
      </KVText>
      <KVBorderedInput
        haveBorder
        flexViewInput={1}
        placeholder={t.email_address}
        value={email}
        onChangeText={change}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
      />
      <FieldError text={error} />
      <View style={styles.button}>
        <KVButton text={t.send_reset_password_email} customColorButton={role.button} onPress={send} />
      </View>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  form: { gap: 10, padding: 20 },
  button: { marginTop: 10 },
  label: { color: COLORS.GREY_COLOR_PROFILE },
})
