import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState, type ComponentRef } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { passwordDigest } from '@/api/passwordDigest'
import { COLORS } from '@/app/constants/colors'
import {
  IC_KEY_LOGIN,
  IC_LOGIN,
  IC_MAIL_LOGIN,
  IMAGE_KELVORA_LOGIN_STUDENT_2,
  IMAGE_KELVORA_LOGIN_TEACHER_2,
} from '@/app/constants/images'
import { normalize } from '@/app/constants/layout'
import { checkNull, validateEmail } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { device } from '@/app/platform/device'
import { keyboard } from '@/app/platform/keyboard'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { SocialSignInBlock } from '@/screens/shared/signIn/SocialSignInBlock'
import { roles, useRole } from '@/state/roles'
import { loginType } from '@/state/session/auth'
import { goHome } from '@/state/session/goOn'
import { loginStudent, loginTeacher, setCurrentScreen } from '@/state/session/signIn'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { Backdrop } from '@/ui/Backdrop'
import { KVButton } from '@/ui/KVButton'
import { KVHeader } from '@/ui/KVHeader'
import { KVSafeAreaView } from '@/ui/KVSafeAreaView'
import { KVText } from '@/ui/KVText'
import type { KVTextInput } from '@/ui/KVTextInput'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'
import { KVIconInput } from './KVIconInput'

const sides = {
  student: {
    logo: IMAGE_KELVORA_LOGIN_STUDENT_2,
    signIn: loginStudent,
    forgotten: SCREENS.ForgetPasswordStudent,
    otherSignIn: 'login_teacher',
    /** Opening the screen makes its side the current one. */
    takesSide: false,
  },
  teacher: {
    logo: IMAGE_KELVORA_LOGIN_TEACHER_2,
    signIn: loginTeacher,
    forgotten: SCREENS.ForgetPasswordTeacher,
    otherSignIn: 'login_student',
    takesSide: true,
  },
} as const

/** Where a student or a teacher signs in, or goes on to register. */
export function SignInScreen() {
  const t = useStrings()
  const role = useRole()
  const side = sides[role.name]
  const other = roles[role.other]
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const otherMember = useSlice('auth')[other.name]
  const [email, setEmail] = useState('')
  const [password, setPassword] = useState('')
  const [emailError, setEmailError] = useState('')
  const [error, setError] = useState('')
  const passwordInput = useRef<ComponentRef<typeof KVTextInput>>(null)

  const clearForm = useCallback(() => {
    setEmail('')
    setPassword('')
  }, [])
  useFocusEffect(clearForm)
  useEffect(() => {
    if (side.takesSide) dispatch(setCurrentScreen(role.side))
  }, [dispatch, side, role])

  const outcome = { success: clearForm, failure: setError }
  const [signIn, loading] = useRequest(side.signIn, outcome)

  const press = () => {
    setError('')
    if (checkNull(email)) return setEmailError(t.please_input_email)
    if (!validateEmail(email.trim())) return setEmailError(t.invalid_email_format)
    if (checkNull(password)) return setError(t.please_input_password)
    keyboard.dismiss()
    const request = {
      email,
      password: passwordDigest(password),
      type: role.type,
      device_type: device.typeCode,
    }
    signIn(request, { signInBy: loginType.LOGIN_NORMAL })
  }
  const back = () => {
    if (NavigationService.returnToWork())
      return void dispatch(setCurrentScreen((otherMember ? other : roles.student).side))
    dispatch(setCurrentScreen(roles.student.side))
    NavigationService.forget(other.signIn)
    // A new home page greets strangers with the students' sign-in, but nobody who has just closed that.
    goHome(roles.student, SCREENS.HomeStudent, { isGreeted: role.isStudent })
  }
  const register = () => navigation.navigate(role.register, { params: { type_sign_up: loginType.SIGN_UP_NORMAL } })
  const openOtherSide = () => {
    if (otherMember) goHome(other, other.firstTab)
    else navigation.navigate(other.signIn)
  }

  const field = { isStudent: role.isStudent, styleIcon: { backgroundColor: role.accent } }
  return (
    <Backdrop picture={`${role.name}City`} style={styles.background}>
      <KVSafeAreaView style={styles.clear}>
        <KVHeader isTransparentBackground isShowBackIcon customBack={back} />
        <ScreenFrame title={false} scroll loading={loading} style={styles.clear} contentStyle={styles.form}>
          <Image source={side.logo} resizeMode="contain" style={styles.logo} />
          <View style={styles.titleRow}>
            <Image source={IC_LOGIN} resizeMode="contain" style={styles.titleIcon} />
            <KVText role="heading" size="large" style={styles.title}>
              {t.login}
            </KVText>
            <KVTouchable hitSlop={10} onPress={() => navigation.navigate(side.forgotten)}>
              <KVText size="medium" style={styles.white}>
                {t.forgetPassword}
              </KVText>
            </KVTouchable>
          </View>
          <KVIconInput
            {...testIdProps('txtEmail')}
            {...field}
            iconInside={IC_MAIL_LOGIN}
            placeholder={t.email}
            value={email}
            onChangeText={text => {
              setEmail(text)
              setEmailError('')
            }}
            error={emailError}
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => passwordInput.current?.focus()}
          />
          <KVIconInput
            ref={passwordInput}
            {...testIdProps('txtPassword')}
            {...field}
            iconInside={IC_KEY_LOGIN}
            placeholder={t.password}
            value={password}
            onChangeText={text => {
              setPassword(text)
              setError('')
            }}
            error={error}
            secureTextEntry
            autoComplete="current-password"
            returnKeyType="done"
          />
          <KVButton {...testIdProps('btLogin')} text={t.login} customColorButton={role.accent} onPress={press} />
          <SocialSignInBlock
            role={role}
            links={[
              { text: t.register, onPress: register },
              { text: t[side.otherSignIn], onPress: openOtherSide },
            ]}
            outcome={outcome}
          />
        </ScreenFrame>
      </KVSafeAreaView>
    </Backdrop>
  )
}

const styles = StyleSheet.create({
  background: { flex: 1 },
  clear: { backgroundColor: 'transparent' },
  form: { gap: 16, paddingHorizontal: 20, paddingBottom: 20 },
  logo: { alignSelf: 'center', width: '60%', height: normalize(17) },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  titleIcon: { width: 30, height: 30 },
  title: { flex: 1, color: COLORS.WHITE },
  white: { color: COLORS.WHITE },
})
