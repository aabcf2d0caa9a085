import type { StaticScreenProps } from '@react-navigation/native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { RefreshingList } from '@/screens/shared/RefreshingList'
import { ScreenFrame } from '@/screens/shared/ScreenFrame'
import { useOwnAnswer } from '@/screens/shared/useOwnAnswer'
import { getReviewOfCourse } from '@/tasks/accounts'
import { ReviewRow } from './ReviewRow'

/** Every review of a course. */
export function CourseReviewsScreen({ route }: StaticScreenProps<{ params: { course_id: string } }>) {
  const { course_id } = route.params.params
  const t = useStrings()
  const { answer, loading, reload } = useOwnAnswer(getReviewOfCourse, { course_id })
  return (
    <ScreenFrame title={t.review} loading={loading}>
      <RefreshingList
        testID="lstAllReview"
        data={answer}
        reload={reload}
        row={(review, index) => (
          <ReviewRow review={review} index={index} heading={review.course_title} note={review.code} />
        )}
        style={answer?.length ? { backgroundColor: COLORS.GREY } : undefined}
      />
    </ScreenFrame>
  )
}
