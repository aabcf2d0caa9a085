import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { ThanksPage } from '../shared/ThanksPage'

export function RequestedScreen() {
  const t = useStrings()
  return <ThanksPage texts={[{ text: t.thanks_for_your_sharing, size: 'large', color: COLORS.YELLOW_DARK }]} />
}
