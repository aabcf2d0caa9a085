import { COLORS } from '@/app/constants/colors'
import { IC_IGNORE } from '@/app/constants/images'
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { OutcomePage } from '@/screens/shared/OutcomePage'

/** A sample of what follows a declined sign-up. */
export function SignUpDeclinedScreen() {
  const t = useStrings()
  return (
    <OutcomePage
      picture={IC_IGNORE}
      pictureSize={{ width: WINDOW_WIDTH / 2, height: WINDOW_HEIGHT / 3 }}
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
