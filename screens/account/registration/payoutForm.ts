import type { PaymentMethodOption } from '@/api/records'
import { PaymentMethodId } from '@/app/constants/codes'
import type { Strings } from '@/app/i18n'
import type { FormRow } from '@/screens/shared/form/formRow'

export const noPayout = { payment_id: '', bank_account: '', bank_information: '' }
type Payout = typeof noPayout

/** By what a method knows its customers. */
const accounts = {
  [PaymentMethodId.BANK]: { label: 'bank_account_number', missing: 'please_input_bank_account_number' },
  [PaymentMethodId.PAYME]: { label: 'account_information_payme', missing: 'please_input_phone_number' },
  other: { label: 'account_information_paypal', missing: 'please_input_email_phone_number' },
} as const
const { BANK, PAYME } = PaymentMethodId
const accountOf = (method: string) => accounts[method === BANK || method === PAYME ? method : 'other']

/** A payout account can wait, but not be half filled in. */
export const payoutRules = ({ payment_id, bank_account, bank_information }: Payout, t: Strings) => [
  { field: 'payment_id' as const, wrong: !payment_id && !!bank_account, text: t.please_choose_payment_method },
  { field: 'bank_account' as const, wrong: !!payment_id && !bank_account, text: t.please_input_account_holder_name },
  {
    field: 'bank_information' as const,
    wrong: !!payment_id && !bank_information,
    text: t[accountOf(payment_id).missing],
  },
]

export const payoutRows = (
  methods: readonly PaymentMethodOption[],
  chosen: string,
  t: Strings,
): (FormRow<keyof Payout> | false)[] => [
  { name: 'payment_id', kind: 'choice', label: t.paymentAccount, choices: methods, testID: 'sltPayment' },
  { name: 'bank_account', label: t.account_holder_name, testID: 'txtAccount' },
  !!chosen && { name: 'bank_information', label: t[accountOf(chosen).label], testID: 'txtAccountInformation' },
]
