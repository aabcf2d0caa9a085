import type { StaticScreenProps } from '@react-navigation/native'
import type { Picture } from '@/app/constants/pictures'
import { roundHalf } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { together } from '@/screens/shared/page/together'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getReviewOfCourse, getStarOfCourse } from '@/tasks'
import { CoursePicture } from '@/ui/CoursePicture'
import { RatingPage } from './RatingPage'
import { ReviewRow } from './ReviewRow'

const LATEST = 10

type Rated = { course_id: string; course_title?: string; code?: string; image?: Picture[] }

/** What students think of a course, and its latest reviews. */
export function CourseRatingScreen({ route }: StaticScreenProps<{ params: Rated }>) {
  const { course_id, course_title, code, image } = route.params.params
  const t = useStrings()
  const stars = useAnswer(getStarOfCourse, { course_id })
  const reviews = useAnswer(getReviewOfCourse, { course_id, limit: LATEST })
  return (
    <RatingPage
      title={t.reviewAClass}
      picture={<CoursePicture images={image} style={{ width: 120 }} />}
      name={course_title}
      code={code}
      rating={
        stars.answer && {
          average: roundHalf(stars.answer.draw_star || 0),
          count: stars.answer.total_rater || 0,
          shares: (stars.answer.detail || []).map(row => row.draw_precent_rater),
        }
      }
      from={reviews}
      data={reviews.answer}
      row={(review, index) => (
        <ReviewRow review={review} index={index} heading={review.anonymous ? '' : review.name} note={review.code} />
      )}
      loading={stars.loading}
      reload={together(stars, reviews).reload}
    />
  )
}
