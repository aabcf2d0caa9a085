import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { ThanksPage } from '../shared/ThanksPage'

export function ReportedScreen() {
  const t = useStrings()
  return (
    <ThanksPage
      texts={[
        { text: t.thankYouForYourFeedback, size: 'large', color: COLORS.RED_DARK },
        { text: t.weWillLookIntoItSoon, size: 'large' },
      ]}
    />
  )
}
