import { CREATE_SUCCESS_TEACHER } from '@/app/constants/images'
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { NavigationService } from '@/app/navigation/service'
import { useNavigation } from '@/app/navigation/useNavigation'
import { OutcomePage } from '@/screens/shared/OutcomePage'

const pictureSize = { width: WINDOW_WIDTH / 3, height: WINDOW_HEIGHT / 3 }

/** Thanks a student for a review. */
export function ReviewSavedScreen() {
  const t = useStrings()
  const navigation = useNavigation()
  const showAll = () => {
    // It may lie beneath already.
    NavigationService.forget(SCREENS.AllReviewStudent)
    navigation.replace(SCREENS.AllReviewStudent)
  }
  return (
    <OutcomePage
      picture={CREATE_SUCCESS_TEACHER}
      pictureSize={pictureSize}
      texts={[t.thank_your_feedback]}
      onClose={navigation.goBack}
      button={{ text: t.view_all_my_review, onPress: showAll }}
    />
  )
}
