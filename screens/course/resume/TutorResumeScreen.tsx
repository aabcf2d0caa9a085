import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { WINDOW_WIDTH } from '@/app/constants/layout'
import { checkNull, roundHalf } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { tutorName } from '@/app/rules/tutorName'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { MoreCoursesLink } from '@/screens/shared/coursePage/MoreCoursesLink'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { Portrait } from '@/screens/shared/Portrait'
import { ResumeBody } from '@/screens/shared/resume/ResumeBody'
import { getResumeForShare, getTeacherReview } from '@/tasks'
import { Backdrop } from '@/ui/Backdrop'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { StarRating } from '@/ui/StarRating'
import { testIdProps } from '@/ui/testIdProps'

/** A shared link brings the CV's id alone, a list of tutors a record. */
type Opening = { params: string | { id: string; type?: string; gender?: string; teacher_name?: string } }

/** A tutor's CV, for anybody. */
export function TutorResumeScreen({ route }: StaticScreenProps<Opening>) {
  const { params } = route.params
  const isShared = typeof params === 'string'
  const t = useStrings()
  const navigation = useNavigation()
  const cv = useAnswer(getResumeForShare, { resume_id: isShared ? params : params.id })
  const resume = cv.answer
  const rating = useAnswer(getTeacherReview, resume && { teacher_id: resume.teacher_id }, { quiet: true })

  if (!resume) return <ScreenFrame title="" from={cv} scroll flush reload={cv.reload} />
  const name = tutorName(resume)
  return (
    <ScreenFrame title={isShared ? `${name} ${t.cv}` : name} from={cv} scroll flush>
      <Backdrop picture="subjects" resizeMode="stretch" style={styles.banner}>
        <View style={styles.left}>
          <KVText size="medium-large" style={styles.white}>
            {t.about_the_tutor}
          </KVText>
          <KVText size="large" numberOfLines={3} style={styles.white}>
            {name}
          </KVText>
          <KVTouchable
            accessibilityRole="link"
            {...testIdProps('btnReview')}
            style={styles.rating}
            onPress={() => navigation.navigate(SCREENS.ReviewOfTeacher, { params: resume })}
          >
            <StarRating onColor star={roundHalf(rating.answer?.draw_star || 0)} />
            <KVText style={styles.white}>{t.review_of_teacher}</KVText>
          </KVTouchable>
        </View>
        <Portrait path={resume.resume_image_path} size={isShared ? 110 : 140} />
      </Backdrop>
      <ResumeBody
        resume={resume}
        name={checkNull(resume.teacher_name) ? name : resume.teacher_name}
        gender={resume.gender}
      />
      <MoreCoursesLink tutor={resume} />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  banner: {
    width: WINDOW_WIDTH,
    height: 200,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 20,
  },
  left: { flexShrink: 1, gap: 6 },
  white: { color: COLORS.WHITE },
  rating: { gap: 4 },
})
