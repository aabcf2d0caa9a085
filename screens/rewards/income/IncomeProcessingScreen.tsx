import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useSlice } from '@/state/useSlice'
import { getIncomeProcessing } from '@/tasks'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { IncomeBreakdown } from './IncomeBreakdown'
import { IncomeRow } from './IncomeRow'

/** What a tutor has earned and not been paid yet. What the phone holds shows until the server has answered. */
export function IncomeProcessingScreen() {
  const t = useStrings()
  const income = useAnswer(getIncomeProcessing, {}, { held: useSlice('getIncomeProcessing').incomeProcessing })
  const { answer } = income
  const isNone = Array.isArray(answer)
  const { kelvoraPaidTeacherProcessing: earned, kelvoraPaidTeacherProcessingDetail: lessons } =
    (!isNone && answer) || {}
  return (
    <ScreenFrame title={t.processing_revenue} from={income} scroll style={{ backgroundColor: COLORS.WHITE }}>
      {isNone ? (
        <KVEmptyView />
      ) : (
        <IncomeBreakdown
          summary={
            earned && {
              total: earned.estimated_income,
              about: t.estimated_income,
              fees: earned.total_course_fee,
              commission: earned.commission_charge,
            }
          }
          lessons={lessons}
        >
          {earned && <IncomeRow bold label={t.income} amount={earned.net_income} />}
        </IncomeBreakdown>
      )}
    </ScreenFrame>
  )
}
