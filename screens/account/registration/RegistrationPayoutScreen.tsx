import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { TYPE_TEACHER } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { device } from '@/app/platform/device'
import type { PickedPicture } from '@/app/platform/picture'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { Consents, useConsents } from '@/screens/shared/form/Consents'
import { FormRows } from '@/screens/shared/form/FormRows'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { showAlert } from '@/state/alerts'
import { useForm, useFormValue } from '@/state/form'
import { loginType } from '@/state/session/auth'
import { loginTeacher } from '@/state/session/signIn'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { getPaymentMethod, registerTeacher } from '@/tasks'
import { KVButton } from '@/ui/KVButton'
import { KVMultiImagePicker } from '@/ui/KVMultiImagePicker'
import { testIdProps } from '@/ui/testIdProps'
import type { LongSignUpWithResume } from './longTutorSignUp'
import { noPayout, payoutRows, payoutRules } from './payoutForm'
import { typedPassword } from './typedPassword'

const untouched = { ...noPayout, picture: [] as PickedPicture[] }

/** A new tutor's proof of identity and payout account; the press that ends it opens the account. */
export function RegistrationPayoutScreen({ route }: StaticScreenProps<{ params: LongSignUpWithResume }>) {
  const t = useStrings()
  const { teacher } = useSlice('auth')
  const methods = useAnswer(getPaymentMethod, {}, { once: true })

  const { consents, areGiven } = useConsents()
  const [register, registering] = useRequest(registerTeacher, { failure: showAlert })
  const [signUp, signingUp] = useRequest(loginTeacher, { failure: showAlert })
  const form = useForm(untouched, {
    rules: values => payoutRules(values, t),
    onSubmit(typed) {
      if (!areGiven()) return
      const { isRegisterFacebook, facebook_id, facebook_token, ...person } = route.params.params
      const gathered = { ...person, ...typed, number_pic: typed.picture.length }
      const account = { ...gathered, type: TYPE_TEACHER, token: teacher && teacher.token } as const
      if (!isRegisterFacebook) return register({ ...account, password: typedPassword.digest() })
      signUp(
        { ...account, device_type: device.typeCode, facebook_id, facebook_token },
        { signInBy: loginType.LOGIN_FACEBOOK },
      )
    },
    onInvalid: () => void methods.need(),
  })
  const method = useFormValue(form, ({ payment_id }) => payment_id)

  return (
    <ScreenFrame
      title={t.register}
      loading={methods.loading || registering || signingUp}
      scroll
      contentStyle={styles.page}
    >
      <SectionHeading text={t.uploadBusinessRegistration} />
      <View>
        <KVMultiImagePicker
          addMarginRight
          keepPhotos={false}
          maxImage={2}
          text={t.chooseAFile}
          onImageResult={picture => form.change({ picture })}
        />
      </View>
      <FormRows form={form} rows={payoutRows(methods.answer?.payment_method ?? [], method, t)} />
      <Consents
        consents={consents}
        lines={[
          { sentence: t.complyCourse, error: t.please_check_regulation, testID: 'chkOne' },
          { sentence: t.agreeTermsAndConditions, error: t.please_check_terms_and_conditions, testID: 'chkTwo' },
          { sentence: t.noted_register_teacher, error: t.please_check_terms_and_conditions, testID: 'chkThree' },
        ]}
      />
      <KVButton {...testIdProps('btnComplete')} text={t.completeRegistration} onPress={form.submit} />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({ page: { gap: 15, padding: 10 } })
