import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useRole } from '@/state/roles'
import { getSwapClassHistoryStudent, getSwapClassHistoryTeacher } from '@/tasks'
import { SwapRow } from './SwapRow'

const sides = {
  student: { read: getSwapClassHistoryStudent, title: 'classSwapRecord', color: COLORS.ORANGE },
  teacher: { read: getSwapClassHistoryTeacher, title: 'classSwapHistory', color: COLORS.GREEN },
} as const

/** Lessons that were swapped in the member's classes. */
export function SwapHistoryScreen() {
  const t = useStrings()
  const { name } = useRole()
  const { read, title, color } = sides[name]
  return (
    <ScreenFrame title={t[title]}>
      <RefreshingList from={useAnswer(read, {})} row={swap => <SwapRow swap={swap} color={color} />} />
    </ScreenFrame>
  )
}
