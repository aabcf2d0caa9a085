import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useRole } from '@/state/roles'
import { getMyReviewStudent } from '@/tasks'
import { KVTouchable } from '@/ui/KVTouchable'
import { ReviewRow } from '../ratings/ReviewRow'
import { ACTION_EDIT_REVIEW } from '../shared/review'

/** What the student has written; a press changes it. */
export function OwnReviewsScreen() {
  const t = useStrings()
  const { tabBar } = useRole()
  const navigation = useNavigation()
  const reviews = useAnswer(getMyReviewStudent, {})

  return (
    <ScreenFrame title={t.review} back={() => navigation.navigate(tabBar)}>
      <RefreshingList
        testID="lstAllReview"
        from={reviews}
        row={(review, index) => (
          <KVTouchable
            onPress={() =>
              navigation.navigate(SCREENS.ReviewAClassStudent, { params: { ...review, type: ACTION_EDIT_REVIEW } })
            }
          >
            <ReviewRow review={review} index={index} heading={review.course_title} note={review.code} />
          </KVTouchable>
        )}
        ground={COLORS.GREY}
      />
    </ScreenFrame>
  )
}
