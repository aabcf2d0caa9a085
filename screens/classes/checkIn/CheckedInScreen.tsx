import type { StaticScreenProps } from '@react-navigation/native'
import dayjs from 'dayjs'
import { StyleSheet } from 'react-native'
import type { CheckedIn } from '@/api/records'
import { IMAGE_16_9 } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { normalize } from '@/app/constants/layout'
import { useStrings } from '@/app/i18n'
import { lessonTimes } from '@/app/rules/lessonLabel'
import { useNavigation } from '@/app/stack/useNavigation'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useRole } from '@/state/roles'
import { CoursePicture } from '@/ui/CoursePicture'
import { KVText } from '@/ui/KVText'

/** How a student's check-in ended, and which lesson it was for. Only the phone's own back button leads to the scanner. */
export function CheckedInScreen({
  route,
}: StaticScreenProps<{ params: Partial<CheckedIn> & { is_checkIn: boolean } }>) {
  const { is_checkIn, CourseClass, ClassLession: lesson } = route.params.params
  const t = useStrings()
  const { home } = useRole()
  const navigation = useNavigation()
  const course = CourseClass?.Course
  return (
    <ScreenFrame title={t.check_in} back={() => navigation.navigate(home)} style={styles.page}>
      {is_checkIn && (
        <>
          {!!course?.CourseImage?.length && (
            <CoursePicture images={course.CourseImage} type={IMAGE_16_9} style={styles.picture} />
          )}
          <KVText size="medium-large" style={styles.text}>
            {course?.CourseLanguage?.[0]?.course_title}
          </KVText>
          {lesson?.start_time && lesson.end_time && (
            <KVText size="small">{`${dayjs(lesson.start_time).format('YYYY-MM-DD')} ${lessonTimes(lesson)}`}</KVText>
          )}
        </>
      )}
      <KVText size="x-large" style={[styles.text, styles.outcome]}>
        {is_checkIn ? t.check_in_success : t.check_in_fail}
      </KVText>
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: 20 },
  picture: { width: '100%' },
  text: { paddingHorizontal: 20, textAlign: 'center' },
  outcome: { fontSize: normalize(4), color: COLORS.ORANGE },
})
