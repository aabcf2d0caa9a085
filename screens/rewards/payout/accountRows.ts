import type { BankOption } from '@/api/records'
import { PaymentMethodId } from '@/app/constants/codes'
import type { Strings } from '@/app/i18n'
import { bankAccountRows } from '@/screens/shared/form/bankAccountRows'

/** By what each method knows its customers: a bank by an account, any other by a phone number. */
export const accountRows = (method: string, banks: readonly BankOption[], t: Strings) =>
  bankAccountRows(banks, t).flatMap(row => {
    if (method === PaymentMethodId.BANK) return row
    if (row.name === 'bank_id') return []
    return row.name === 'bank_information' ? { name: row.name, label: t.phone_number } : row
  })
