import type { StaticScreenProps } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { PaymentMethodId } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import type { PickedPicture } from '@/app/platform/picture'
import { useNavigation } from '@/app/stack/useNavigation'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { Consents, useConsents } from '@/screens/shared/form/Consents'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { afterVerification, isVerified } from '@/screens/shared/teaching/nextCreateScreen'
import { useReadiness } from '@/screens/shared/teaching/useReadiness'
import { showAlert } from '@/state/alerts'
import { missing, useForm } from '@/state/form'
import { useRequest } from '@/state/useRequest'
import { getListBank, getPaymentMethod, updateBankInfo } from '@/tasks'
import { KVButton } from '@/ui/KVButton'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'
import type { CourseFormOpening } from '../form/params'
import { PayoutFields } from './PayoutFields'
import { ProofField } from './ProofField'
import { StepFrame } from './StepFrame'

const untouched = {
  picture: [] as PickedPicture[],
  payment_id: '',
  bank_id: '',
  bank_account: '',
  bank_information: '',
}

/** `is_payment` tells that a plan has just been paid for. */
type Opening = (NonNullable<CourseFormOpening> & { is_payment?: boolean }) | undefined

/** Asks a tutor for what is missing of a proof of identity and a payout account. */
export function AccountVerificationScreen({ route: { params: opening } }: StaticScreenProps<Opening>) {
  const t = useStrings()
  const navigation = useNavigation()
  const { account, resumes, loading } = useReadiness(false)
  const hasProof = !!account.answer?.is_exist_br_image
  const hasPayout = !!account.answer?.is_exist_payment_method

  const lacksPayout = !!account.answer && !hasPayout
  const methods = useAnswer(getPaymentMethod, lacksPayout && {}, { once: true })
  const banks = useAnswer(getListBank, lacksPayout && {})

  const { consents, areGiven } = useConsents()
  const form = useForm(untouched, {
    rules: values => [
      { field: 'picture', wrong: !values.picture.length, text: t.please_choose_a_image },
      ...missing(values, {
        payment_id: t.please_choose_payment_method,
        bank_id: t.please_choose_bank,
        bank_account: t.please_input_account_holder_name,
        bank_information: t.please_input_bank_account_number,
      }),
    ],
    onSubmit({ payment_id, ...typed }) {
      if (areGiven()) save({ ...typed, payment_id: payment_id && PaymentMethodId.BANK })
    },
    // Nobody can choose from a list that couldn't be had.
    onInvalid() {
      void methods.need()
      void banks.need()
    },
  })

  const goOn = async () => {
    const written = await resumes.need()
    if (written) navigation.replace(afterVerification(written), { params: opening?.params })
  }
  const [save, isSaving] = useRequest(updateBankInfo, {
    success: () => void goOn(),
    failure: showAlert,
    // The account itself tells, and leads on when nothing is missing.
    unanswered: cause => void account.need('anew').then(now => now && !isVerified(now) && showAlert(cause)),
  })
  // Whoever comes from a payment learns only here that nothing is missing. When the CVs can't be had, the next press goes on.
  const hasAll = isVerified(account.answer)
  const isReady = hasAll && !account.loading
  const skip = useEffectEvent(goOn)
  useEffect(() => {
    if (isReady) void skip()
  }, [isReady])

  const press = async () => {
    const now = await account.need()
    if (!now) return
    if (isVerified(now)) void goOn()
    else form.submit()
  }

  return (
    <StepFrame
      title={t.createACourse}
      heading={t.accountVerification}
      loading={loading || methods.loading || banks.loading || isSaving}
      above={
        opening?.is_payment && (
          <KVText size="x-large" style={styles.paid}>
            {t.paymentSuccess}
          </KVText>
        )
      }
    >
      <View style={styles.form}>
        {account.answer && !hasAll && (
          <>
            <SectionHeading text={t.uploadBusinessRegistration} />
            {!hasProof && <ProofField form={form} />}
            {!hasPayout && <PayoutFields form={form} methods={methods.answer?.payment_method} banks={banks.answer} />}
            <Consents
              consents={consents}
              lines={[
                { sentence: t.agreeToTerms, error: t.please_check_terms_and_conditions, testID: 'checkOne' },
                { sentence: t.agreeToPrivacy, error: t.please_check_private_policy, testID: 'chkTwo' },
                { sentence: t.noted_register_teacher, error: t.please_check_terms_and_conditions, testID: 'chkThree' },
              ]}
            />
          </>
        )}
        <KVButton {...testIdProps('btnUpdatePayment')} text={t.next} onPress={() => void press()} />
      </View>
    </StepFrame>
  )
}

const styles = StyleSheet.create({
  paid: { textAlign: 'center', color: COLORS.ORANGE },
  form: { gap: 15, paddingHorizontal: 10 },
})
