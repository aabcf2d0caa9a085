import type { BankOption } from '@/api/records'
import { PaymentMethodId } from '@/app/constants/codes'
import type { Strings } from '@/app/i18n'
import { bankAccountRows } from '@/screens/shared/form/bankAccountRows'

/** By what each method knows its customers: a bank by an account, any other by a phone number. Either stays as typed. */
export function accountRows(method: string, banks: readonly BankOption[], t: Strings) {
  const [bank, holder, number] = bankAccountRows(banks, t)
  return method === PaymentMethodId.BANK
    ? [bank, holder, { ...number, clean: undefined }]
    : [holder, { name: number.name, label: t.phone_number }]
}
