import { StyleSheet, View } from 'react-native'
import type { BankOption, PaymentMethodOption } from '@/api/records'
import { PaymentMethodId } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { bankAccountRows } from '@/screens/shared/form/bankAccountRows'
import { FormRows } from '@/screens/shared/form/FormRows'
import { useFormValue, type Form } from '@/state/form'
import { Appearing } from '@/ui/Appearing'

type Payout = { payment_id: string; bank_id: string; bank_account: string; bank_information: string }

type Props = { form: Form<Payout>; methods?: readonly PaymentMethodOption[]; banks?: readonly BankOption[] }

/** Where a tutor's income will go. */
export function PayoutFields({ form, methods = [], banks = [] }: Props) {
  const t = useStrings()
  const isChosen = useFormValue(form, ({ payment_id }) => !!payment_id)
  return (
    <View style={styles.rows}>
      <FormRows
        form={form}
        rows={[
          {
            name: 'payment_id',
            kind: 'choice',
            label: t.paymentAccount,
            choices: methods.filter(({ id }) => id === PaymentMethodId.BANK),
            testID: 'sltPaymentAccount',
            onChange: () => form.change({ bank_account: '', bank_information: '' }),
          },
        ]}
      />
      {isChosen && (
        <Appearing>
          <FormRows form={form} rows={bankAccountRows(banks, t)} />
        </Appearing>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ rows: { gap: 10 } })
