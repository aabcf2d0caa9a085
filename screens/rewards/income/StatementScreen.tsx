import type { StaticScreenProps } from '@react-navigation/native'
import type { Statement } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { statementDay } from '@/app/rules/moments'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getDetailStatement } from '@/tasks'
import { IncomeBreakdown } from './IncomeBreakdown'
import { IncomeRow } from './IncomeRow'

/** What one payment to a tutor was made up of. */
export function StatementScreen({ route }: StaticScreenProps<{ params: Statement }>) {
  const t = useStrings()
  const { id, date } = route.params.params
  const statement = useAnswer(getDetailStatement, { statement_id: id })
  const { kelvoraPaidTeacherStatement: paid, kelvoraPaidTeacherStatementDetail: lessons } = statement.answer ?? {}
  return (
    <ScreenFrame title={statementDay(date)} from={statement} scroll style={{ backgroundColor: COLORS.WHITE }}>
      {paid && (
        <IncomeBreakdown
          key={id}
          summary={{
            total: paid.net_income,
            about: `${t.payment_record} #${paid.statement_code ?? ''}`,
            fees: paid.tuition_fee,
            commission: paid.commission_charge,
          }}
          lessons={lessons}
        >
          <IncomeRow bold label={t.income} amount={paid.total_income} />
          <IncomeRow label={t.promotion_bonus} amount={paid.bonus} />
          <IncomeRow label={t.refund} amount={paid.refund} />
          <IncomeRow label={t.deduct_charge} amount={paid.calculation_charge} />
          <IncomeRow bold label={t.total_income} amount={paid.net_income} />
        </IncomeBreakdown>
      )}
    </ScreenFrame>
  )
}
