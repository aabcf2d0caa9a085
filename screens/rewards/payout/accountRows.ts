import type { BankOption } from '@/api/records'
import { PaymentMethodId } from '@/app/constants/codes'
import type { Strings } from '@/app/i18n'
import { bankAccountRows } from '@/screens/shared/form/bankAccountRows'

/** By what each method knows its customers: a bank by an account, any other by a phone number. Either stays as typed. */
export function accountRows(method: string, banks: readonly BankOption[], t: Strings) {
  const isBank = method === PaymentMethodId.BANK
  return bankAccountRows(banks, t).flatMap(row => {
    if (row.name === 'bank_information')
      return isBank ? { ...row, clean: undefined } : { name: row.name, label: t.phone_number }
    return isBank || row.name !== 'bank_id' ? row : []
  })
}
