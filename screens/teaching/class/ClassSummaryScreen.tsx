import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import type { TeacherClassDetail } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useLanguage, useStrings } from '@/app/i18n'
import { CoursePictures } from '@/screens/shared/coursePage/CoursePictures'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getCourseDetail } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { summaryOf } from './summaryOf'

/** All that a published course says, as the server has it now. */
export function ClassSummaryScreen({ route }: StaticScreenProps<{ params: Pick<TeacherClassDetail, 'Course'> }>) {
  const texts = { t: useStrings(), lang: useLanguage() }
  const { id: course_id } = route.params.params.Course
  const page = useAnswer(getCourseDetail, { course_id })
  const course = page.answer
  return (
    <ScreenFrame title={course?.course_title} from={page} scroll flush>
      {course && (
        <>
          <CoursePictures images={course.image} />
          {summaryOf(course, texts).map(({ title, value }) => (
            <View key={title}>
              <KVText size="normal" style={styles.title}>
                {title}
              </KVText>
              <KVText numberOfLines={10} style={styles.value}>
                {value}
              </KVText>
            </View>
          ))}
        </>
      )}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  title: { padding: 10, backgroundColor: COLORS.GREY },
  value: { padding: 10 },
})
