import { CREATE_SUCCESS_TEACHER } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { OutcomePage } from '@/screens/shared/page/OutcomePage'

/** Thanks a student for a review. */
export function ReviewSavedScreen() {
  const t = useStrings()
  const navigation = useNavigation()
  const showAll = () => {
    // It may lie beneath already.
    navigation.forget(SCREENS.AllReviewStudent)
    navigation.replace(SCREENS.AllReviewStudent)
  }
  return (
    <OutcomePage
      picture={CREATE_SUCCESS_TEACHER}
      pictureSize={1 / 3}
      texts={[t.thank_your_feedback]}
      onClose={navigation.goBack}
      button={{ text: t.view_all_my_review, onPress: showAll }}
    />
  )
}
