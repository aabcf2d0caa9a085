import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { passwordDigest } from '@/api/passwordDigest'
import { COLORS } from '@/app/constants/colors'
import { checkNull, validateEmail } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { device } from '@/app/platform/device'
import { keyboard } from '@/app/platform/keyboard'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { roles } from '@/state/roles'
import { loginType } from '@/state/session/auth'
import { resetLastScreen, saveLastScreen, type LastScreen } from '@/state/session/lastScreen'
import { useRequest } from '@/state/useRequest'
import { KVButton } from '@/ui/KVButton'
import { KVInputField } from '@/ui/KVInputField'
import { KVLoading } from '@/ui/KVLoading'
import { testIdProps } from '@/ui/testIdProps'
import { SocialSignInBlock } from './SocialSignInBlock'
import type { SignInOperation } from './useSocialSignIn'

const role = roles.student

const empty = { email: '', password: '' }
const faultless = { ...empty, server: '' }

type Props = {
  /** An enrolment's own sign-in, which stays on its screen. */
  operation: SignInOperation
  /** Where somebody goes on who registers on the way. */
  returnTo: LastScreen
}

/** Where a visitor signs in, or goes to register, in the middle of an enrolment. */
export function EnrolmentSignIn({ operation, returnTo }: Props) {
  const t = useStrings()
  const navigation = useNavigation()
  const dispatch = useDispatch()
  const [account, setAccount] = useState(empty)
  const [errors, setErrors] = useState(faultless)

  const outcome = {
    success: () => void dispatch(resetLastScreen()),
    failure: (cause: string) => setErrors({ ...faultless, server: cause }),
  }
  const [signIn, signingIn] = useRequest(operation, outcome)

  const press = () => {
    const { email, password } = account
    const emailError = checkNull(email) ? t.please_input_email : validateEmail(email) ? '' : t.invalid_email_format
    const passwordError = !emailError && checkNull(password) ? t.please_input_password : ''
    setErrors({ email: emailError, password: passwordError, server: '' })
    if (emailError || passwordError) return
    keyboard.dismiss()
    const identity = { type: role.type, device_type: device.typeCode }
    signIn({ ...identity, email, password: passwordDigest(password) }, { signInBy: loginType.LOGIN_NORMAL })
  }
  const comeBack = () => dispatch(saveLastScreen(returnTo))
  const register = () => {
    comeBack()
    navigation.navigate(role.register, { params: { type_sign_up: loginType.SIGN_UP_NORMAL } })
  }
  const askForPassword = () => {
    comeBack()
    navigation.navigate(SCREENS.ForgetPasswordStudent)
  }

  const field = (name: keyof typeof empty) => ({
    isStudent: true,
    haveBorder: true,
    title: t[name],
    placeholder: t[name],
    value: account[name],
    onChangeText(text: string) {
      setAccount({ ...account, [name]: text })
      setErrors({ ...errors, [name]: '', server: '' })
    },
    showCustomError: true,
    customError: errors[name],
  })
  return (
    <View style={styles.form}>
      <KVInputField
        {...testIdProps('txtEmail')}
        {...field('email')}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
      />
      <KVInputField
        {...testIdProps('txtPassword')}
        {...field('password')}
        customError={errors.server || errors.password}
        secureTextEntry
        autoComplete="current-password"
      />
      <KVButton {...testIdProps('btnLogin')} isStudent text={t.login} onPress={press} />
      <SocialSignInBlock
        role={role}
        links={[
          { text: t.register, onPress: register },
          { text: t.forgetPassword, onPress: askForPassword },
        ]}
        textStyle={styles.link}
        onBegin={comeBack}
        operation={operation}
        outcome={outcome}
      />
      <KVLoading loading={signingIn} />
    </View>
  )
}

const styles = StyleSheet.create({ form: { gap: 10 }, link: { color: COLORS.GREY_DANK } })
