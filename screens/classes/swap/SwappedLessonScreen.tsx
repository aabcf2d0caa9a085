import type { StaticScreenProps } from '@react-navigation/native'
import { Image, StyleSheet, View } from 'react-native'
import type { CourseDetail, LessonMove } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_DOWN_ARROW_WHITE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { lessonLabel } from '@/app/rules/lessonLabel'
import { LocationSection } from '@/screens/shared/coursePage/LocationSection'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getSwapLessonDetail } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { GIVEN_UP, TAKEN } from './colours'

type Swap = Partial<LessonMove> & { courseDetail: CourseDetail }

/** An earlier swap of the student's: from which lesson to which, and where. */
export function SwappedLessonScreen({ route }: StaticScreenProps<{ params: Swap }>) {
  const { courseDetail: course, ...swap } = route.params.params
  const t = useStrings()
  // The server is told that the swap was read; the page has all it shows.
  useAnswer(getSwapLessonDetail, { course_id: course.course_id }, { quiet: true })
  const lessons = [
    { start_time: swap.start_time_from, end_time: swap.end_time_from, color: GIVEN_UP },
    { start_time: swap.start_time_to, end_time: swap.end_time_to, color: TAKEN },
  ]
  return (
    <ScreenFrame title={t.classSwapDetail} scroll flush>
      <View>
        {lessons.map(({ color, ...lesson }) => (
          <View key={color} style={[styles.lesson, { backgroundColor: color }]}>
            <KVText size="medium-large" style={styles.title}>
              {course.course_title}
            </KVText>
            <KVText size="small" style={styles.text}>
              {swap.start_time_from && swap.end_time_from ? lessonLabel(lesson) : ''}
            </KVText>
          </View>
        ))}
        <View style={styles.over}>
          <Image source={IC_DOWN_ARROW_WHITE} resizeMode="contain" style={styles.arrow} />
        </View>
      </View>
      <LocationSection course={course} />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  lesson: { alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 100, padding: 20 },
  title: { fontWeight: '600', textAlign: 'center', color: COLORS.WHITE },
  text: { color: COLORS.WHITE },
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  arrow: { height: 30 },
})
