import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { RefreshingList } from '@/screens/shared/RefreshingList'
import { ScreenFrame } from '@/screens/shared/ScreenFrame'
import { useOwnAnswer } from '@/screens/shared/useOwnAnswer'
import { useRole } from '@/state/roles'
import { getSwapClassHistoryStudent, getSwapClassHistoryTeacher } from '@/tasks/classes'
import { SwapRow } from './SwapRow'

const sides = {
  student: { read: getSwapClassHistoryStudent, title: 'classSwapRecord', color: COLORS.ORANGE },
  teacher: { read: getSwapClassHistoryTeacher, title: 'classSwapHistory', color: COLORS.GREEN },
} as const

/** Lessons that were swapped in the member's classes. */
export function SwapHistoryScreen() {
  const t = useStrings()
  const { name, type } = useRole()
  const { read, title, color } = sides[name]
  const { answer, loading, reload } = useOwnAnswer(read, { type })
  return (
    <ScreenFrame title={t[title]} loading={loading}>
      <RefreshingList data={answer} reload={reload} row={swap => <SwapRow swap={swap} color={color} />} />
    </ScreenFrame>
  )
}
