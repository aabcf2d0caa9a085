import { StyleSheet } from 'react-native'
import type { HeldPaymentMethodSetting, PayoutAccount } from '@/api/records'
import { PaymentMethodId } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { useNavigation } from '@/app/stack/useNavigation'
import { FormField } from '@/screens/shared/form/FormField'
import { FormRefusal } from '@/screens/shared/form/FormRefusal'
import { FormRows } from '@/screens/shared/form/FormRows'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useTellThen } from '@/screens/shared/page/useTellThen'
import { missing, useForm } from '@/state/form'
import { useQuestion } from '@/state/useQuestion'
import { useRequest } from '@/state/useRequest'
import { getListBank, getProfileTeacher, setPaymentSetting } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { accountRows } from './accountRows'
import { MethodRow } from './MethodRow'

const { BANK, PAYME, PAYPAL, STRIPE } = PaymentMethodId
/** Students pay by these; no income goes out through them. */
const onlyForPaying: string[] = [PAYME, PAYPAL, STRIPE]

export function PayoutForm({ stored }: { stored: HeldPaymentMethodSetting }) {
  const t = useStrings()
  const tellThen = useTellThen()
  const navigation = useNavigation()
  const banks = useAnswer(getListBank, {})
  const methods = stored.payment_method.filter(({ id }) => !onlyForPaying.includes(id))
  const { bank_account, bank_information } = stored
  const current = methods.find(({ id }) => id === stored.current_method)?.id ?? ''

  const form = useForm<PayoutAccount>(
    { payment_id: current, bank_id: stored.bank_id, bank_account, bank_information },
    {
      rules: values =>
        missing(values, {
          payment_id: t.please_choose_payment_method,
          bank_id: t.please_select_bank,
          bank_account: t.please_input_account_holder_name,
          bank_information: t.please_input_bank_account_number,
        }),
      onSubmit: account => save({ ...account, bank_id: account.payment_id === BANK ? account.bank_id : '' }),
      onInvalid: () => void banks.need(),
    },
  )
  const readProfile = useQuestion(getProfileTeacher, () => {})
  const [save, loading] = useRequest(setPaymentSetting, {
    success: message =>
      tellThen(message, () => {
        void readProfile()
        navigation.goBack()
      }),
    failure: form.refuse,
  })
  const choose = (payment_id: PaymentMethodId) =>
    form.change({ payment_id, ...(payment_id === current ? { bank_account, bank_information } : noAccount) })

  return (
    <ScreenFrame
      title={t.paymentMethod}
      action={{ text: t.update, onPress: form.submit, testID: 'btnUpdate' }}
      loading={loading || banks.loading}
      scroll
      style={styles.page}
      contentStyle={styles.content}
    >
      <FormField form={form} name="payment_id">
        {({ input, meta }) =>
          methods.map(method => (
            <MethodRow
              key={method.id}
              method={method}
              isChosen={method.id === input.value}
              error={meta}
              onPress={() => method.id !== input.value && choose(method.id)}
            >
              <FormRows form={form} rows={accountRows(method.id, banks.answer ?? [], t)} />
              <FormRefusal form={form} />
            </MethodRow>
          ))
        }
      </FormField>
      <KVText numberOfLines={30} style={styles.note}>
        {t.noted_payment_method}
      </KVText>
    </ScreenFrame>
  )
}

const noAccount = { bank_account: '', bank_information: '' }
const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.GREY },
  content: { paddingBottom: 20 },
  note: { padding: 15, textAlign: 'center', color: COLORS.GREY_COLOR_PROFILE },
})
