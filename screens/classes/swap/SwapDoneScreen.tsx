import type { StaticScreenProps } from '@react-navigation/native'
import { Image, StyleSheet, View } from 'react-native'
import type { SwappedLesson } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { serverPicture } from '@/app/constants/config'
import { IC_DOWN_ARROW } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { lessonDay, lessonTimes } from '@/app/rules/lessonLabel'
import { SCREENS } from '@/app/stack/routeNames'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useBackPress } from '@/screens/shared/page/useBackPress'
import { useRole } from '@/state/roles'
import { resetTask } from '@/state/session/goOn'
import { KVButton } from '@/ui/KVButton'
import { KVImage } from '@/ui/KVImage'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'
import { ClockTime } from '../roster/ClockTime'
import { GIVEN_UP, TAKEN } from './colours'

type Swap = Partial<SwappedLesson> & {
  course_title: string
  course_img_path: string
  course_class_code: string
  from_lesson_date: string
  from_lesson_time: string
}

/** The student has swapped: the lesson given up, and the one taken for it. */
export function SwapDoneScreen({ route }: StaticScreenProps<{ params: Swap }>) {
  const { params: swap } = route.params
  const { ClassLession: taken } = swap
  const t = useStrings()
  const { type } = useRole()
  const openClasses = () => resetTask(SCREENS.CourseStudent, type, null)
  useBackPress(openClasses)
  return (
    <ScreenFrame title={t.swap} back={openClasses}>
      <View style={styles.page}>
        <KVText style={styles.done}>{t.swap_lesson_success}</KVText>
        <LessonCard swap={swap} day={swap.from_lesson_date} times={swap.from_lesson_time} color={GIVEN_UP} />
        <Image source={IC_DOWN_ARROW} resizeMode="contain" style={styles.arrow} />
        <LessonCard swap={swap} day={lessonDay(taken?.start_time)} times={lessonTimes(taken ?? {})} color={TAKEN} />
      </View>
      <View style={styles.footer}>
        <KVButton {...testIdProps('btnSuccess')} isStudent text={t.my_course_student} onPress={openClasses} />
      </View>
    </ScreenFrame>
  )
}

const LessonCard = ({ swap, day, times, color }: { swap: Swap; day: string; times: string; color: string }) => (
  <View style={[styles.card, { backgroundColor: color }]}>
    <View style={styles.row}>
      <KVImage
        source={swap.course_img_path && serverPicture(swap.course_img_path)}
        resizeMode="cover"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <KVText style={styles.title}>{swap.course_title}</KVText>
        <KVText style={styles.code}>{swap.course_class_code}</KVText>
      </View>
    </View>
    <KVText style={styles.text}>{day}</KVText>
    <ClockTime text={times} />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 15, paddingHorizontal: 20 },
  done: { fontSize: 20, fontWeight: '600', color: COLORS.ORANGE },
  card: { gap: 8, width: '100%', maxWidth: 350, padding: 10, borderRadius: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 95, height: 60 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 18, fontWeight: '600', color: COLORS.WHITE },
  code: { fontSize: 13, fontWeight: '600', color: COLORS.WHITE },
  text: { color: COLORS.WHITE },
  arrow: { height: 40 },
  footer: { width: '80%', alignSelf: 'center', paddingVertical: 10 },
})
