import { COLORS } from '@/app/constants/colors'
import { IC_IGNORE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { OutcomePage } from '@/screens/shared/page/OutcomePage'

/** A sample of what follows a declined sign-up. */
export function SignUpDeclinedScreen() {
  const t = useStrings()
  return (
    <OutcomePage
      picture={IC_IGNORE}
      texts={[
        {
          text: 'The request to sign up for Basic Running Training by Chris Wong is declined',
          size: 'medium',
          color: COLORS.BLUE,
        },
        'Tuition fees paid will not be transferred',
      ]}
      button={{ text: t.notification, onPress: () => {} }}
    />
  )
}
