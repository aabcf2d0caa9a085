import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { showAlert } from '@/state/alerts'
import { useForm } from '@/state/form'
import { useRequest } from '@/state/useRequest'
import { editReview, studentReviewClass } from '@/tasks'
import { CoursePicture } from '@/ui/CoursePicture'
import { KVButton } from '@/ui/KVButton'
import { KVText } from '@/ui/KVText'
import { StarRating } from '@/ui/StarRating'
import { testIdProps } from '@/ui/testIdProps'
import { ACTION_EDIT_REVIEW, type OpenedReview } from '../shared/review'
import { SubjectBox } from '../shared/SubjectBox'
import { ReviewFields } from './ReviewFields'

/** A student says how a class was, or says it in other words later. An open page is returned to with another class. */
export const ReviewScreen = ({ route }: StaticScreenProps<{ params: OpenedReview }>) => (
  <ReviewPage key={route.params.params.code} review={route.params.params} />
)

function ReviewPage({ review }: { review: OpenedReview }) {
  const { course_id, course_title, code, image } = review
  const saved = review.type === ACTION_EDIT_REVIEW ? review : undefined
  const savedStar = Number(review.star) || 0
  const t = useStrings()
  const navigation = useNavigation()

  const outcome = { success: () => navigation.replace(SCREENS.ReviewStudentSuccess), failure: showAlert }
  const [write, isWriting] = useRequest(studentReviewClass, outcome)
  const [edit, isEditing] = useRequest(editReview, outcome)

  const untouched = { star: savedStar, content: saved?.content || '', anonymous: !!saved?.anonymous }
  const form = useForm(untouched, {
    rules: ({ star, content }) => [
      { field: 'star', wrong: !star, text: t.please_rating },
      { field: 'content', wrong: !!saved && !content, text: t.please_input_content },
    ],
    onSubmit({ star, content, anonymous }) {
      const words = { star, content, anonymous: anonymous ? 1 : 0 } as const
      const request = { course_id, ...words }
      if (review.type === ACTION_EDIT_REVIEW)
        edit({ ...request, course_class_review_id: review.course_class_review_id })
      else write({ ...request, course_class_id: review.course_class_id })
    },
  })

  return (
    <ScreenFrame title={t.reviewAClass} loading={isWriting || isEditing} scroll>
      <SubjectBox name={course_title} code={code} after={<CoursePicture images={image} style={styles.picture} />}>
        {savedStar > 0 && (
          <>
            <KVText size="small" style={styles.record}>
              {t.review_new_key}
            </KVText>
            <StarRating onColor star={savedStar} size={18} />
          </>
        )}
      </SubjectBox>
      <View style={styles.form}>
        <ReviewFields form={form} isRated={savedStar > 0} written={saved?.content} />
        <KVButton isStudent {...testIdProps('btnSubmit')} text={t.submit} onPress={form.submit} />
      </View>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  form: { gap: 15, padding: 10 },
  picture: { width: 130 },
  record: { color: COLORS.WHITE, fontWeight: 'bold' },
})
