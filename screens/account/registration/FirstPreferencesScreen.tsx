import type { StaticScreenProps } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { showAlert } from '@/state/alerts'
import { useRole } from '@/state/roles'
import { loginType } from '@/state/session/auth'
import { loginStudent } from '@/state/session/signIn'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { registerStudent } from '@/tasks'
import { KVButton } from '@/ui/KVButton'
import { testIdProps } from '@/ui/testIdProps'
import { PreferencePicker } from '../preferences/PreferencePicker'
import { interestsOf, type Preferences } from '../preferences/preferences'
import { usePreferenceLists } from '../preferences/usePreferenceLists'
import { firstPreferences } from './firstPreferences'
import { identityOf, type SignUp } from './signUp'
import { typedPassword } from './typedPassword'
import { useOtherToken } from './useOtherToken'

type NewStudent = SignUp &
  Record<'email' | 'last_name' | 'first_name' | 'phone' | 'referral_code', string> & { alreadyAccount: boolean }

/** A new student says what they like, if anything, and has an account with the press that ends it. */
export function FirstPreferencesScreen({ route }: StaticScreenProps<{ params: NewStudent }>) {
  const t = useStrings()
  const { type } = useRole()
  const otherToken = useOtherToken()
  const opened = route.params.params
  const { courseCategoriesRegisterCourse: known } = useSlice('getCourseCategory')
  const { categories = known, regions = [], ...lists } = usePreferenceLists(true, { quiet: true })
  const [chosen, setChosen] = useState(firstPreferences.chosen)
  const choose = (preferences: Preferences) => {
    setChosen(preferences)
    firstPreferences.keep(preferences)
  }

  const [register, registering] = useRequest(registerStudent, { failure: showAlert })
  const [signUp, signingUp] = useRequest(loginStudent, { failure: showAlert })
  const finish = () => {
    const { type_sign_up, alreadyAccount, email, last_name, first_name, phone, referral_code } = opened
    const details = { email, last_name, first_name, phone, referral_code, ...interestsOf(chosen) }
    const account = { token: otherToken(alreadyAccount), ...details }
    if (type_sign_up !== loginType.SIGN_UP_NORMAL)
      signUp({ ...account, ...identityOf(opened), type }, { signInBy: type_sign_up })
    else register({ ...account, type: 1, password: typedPassword.digest() })
  }

  return (
    <ScreenFrame
      title={t.register}
      loading={lists.loading || registering || signingUp}
      scroll
      reload={lists.reload}
      contentStyle={styles.page}
    >
      <PreferencePicker categories={categories} regions={regions} chosen={chosen} onChange={choose} />
      {(lists.answer || !lists.loading) && (
        <View style={styles.button}>
          <KVButton {...testIdProps('btnDone')} isStudent boldText text={t.done} onPress={finish} />
        </View>
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({ page: { gap: 10, paddingVertical: 15 }, button: { padding: 10 } })
