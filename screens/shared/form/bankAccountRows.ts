import type { BankOption } from '@/api/records'
import type { Strings } from '@/app/i18n'
import type { FormRow } from './formRow'

type Row = FormRow<'bank_id' | 'bank_account' | 'bank_information'>
type Rows = [bank: Row, holder: Row, number: Row]

/** The fields of the account to which a tutor's income goes: its bank, holder and number. */
export const bankAccountRows = (banks: readonly BankOption[], t: Strings): Rows => [
  { name: 'bank_id', kind: 'choice', label: t.bank, choices: banks, testID: 'sltBank' },
  {
    name: 'bank_account',
    label: t.account_holder_name,
    testID: 'txtBankAccount',
    // Banks know their customers by Latin letters.
    clean: typed => typed.replace(/[^A-Za-z_ ]/g, ''),
  },
  {
    name: 'bank_information',
    kind: 'number',
    label: t.bank_account_number,
    testID: 'txtAccountInformation',
    clean: typed => typed.replace(/[ ,.]/g, ''),
  },
]
