import type { StaticScreenProps } from '@react-navigation/native'
import { checkNull, roundHalf } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { tutorName, type NamedRole } from '@/app/rules/tutorName'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { Portrait } from '@/screens/shared/Portrait'
import { getTeacherReview } from '@/tasks'
import { RatingPage } from './RatingPage'
import { ReviewRow } from './ReviewRow'

/** A course or a CV says who its tutor is. */
type Tutor = NamedRole & { teacher_id?: string; teacher_name?: string; avatar?: string; resume_image_path?: string }

/** What students think of a tutor's classes. */
export function TutorRatingScreen({ route }: StaticScreenProps<{ params: Tutor }>) {
  const { teacher_id = '', teacher_name, avatar, resume_image_path, ...tutor } = route.params.params
  const t = useStrings()
  const reviews = useAnswer(getTeacherReview, { teacher_id })
  const { answer } = reviews
  return (
    <RatingPage
      title={t.teacher_rating}
      picture={<Portrait path={avatar || resume_image_path} size={100} />}
      name={checkNull(teacher_name) ? tutorName(tutor) : teacher_name}
      rating={
        answer && {
          average: roundHalf(answer.draw_star || 0),
          count: answer.total_reviewer || 0,
          shares: answer.draw_precent_rater,
        }
      }
      unrated={t.no_reviews}
      from={reviews}
      data={answer?.detail}
      row={(review, index) => (
        <ReviewRow
          review={review}
          index={index}
          heading={review.anonymous ? '' : review.student_name}
          note={review.course_title}
        />
      )}
    />
  )
}
