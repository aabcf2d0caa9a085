import type { StaticScreenProps } from '@react-navigation/native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getReviewOfCourse } from '@/tasks'
import { ReviewRow } from './ReviewRow'

/** Every review of a course. */
export function CourseReviewsScreen({ route }: StaticScreenProps<{ params: { course_id: string } }>) {
  const { course_id } = route.params.params
  const t = useStrings()
  const reviews = useAnswer(getReviewOfCourse, { course_id })
  return (
    <ScreenFrame title={t.review}>
      <RefreshingList
        testID="lstAllReview"
        from={reviews}
        row={(review, index) => (
          <ReviewRow review={review} index={index} heading={review.course_title} note={review.code} />
        )}
        ground={COLORS.GREY}
      />
    </ScreenFrame>
  )
}
