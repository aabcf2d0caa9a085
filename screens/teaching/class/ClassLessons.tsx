import { Image, StyleSheet, View } from 'react-native'
import type { TeacherClassDetail } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { IC_LOCATION } from '@/app/constants/images'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { KVText } from '@/ui/KVText'
import { rosterLesson } from './openedClass'
import { TaughtLessonRow } from './TaughtLessonRow'

/** When the class takes place, venue by venue. */
export function ClassLessons({ detail }: { detail: TeacherClassDetail }) {
  const navigation = useNavigation()
  return detail.CourseClass.map(taught => (
    <View key={taught.id} style={styles.venue}>
      <View style={styles.place}>
        <Image source={IC_LOCATION} resizeMode="contain" style={styles.pin} />
        <KVText size="small" style={styles.district}>
          {taught.district}
        </KVText>
      </View>
      {taught.class_lession?.map(lesson => (
        <TaughtLessonRow
          key={lesson.id}
          lesson={lesson}
          onOpen={() =>
            navigation.navigate(SCREENS.AllStudentOfClass, { params: rosterLesson(lesson, taught, detail) })
          }
        />
      ))}
    </View>
  ))
}

const styles = StyleSheet.create({
  venue: { gap: 10, padding: 10, backgroundColor: COLORS.WHITE },
  place: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  pin: { width: 20, height: 20 },
  district: { flexShrink: 1, color: COLORS.GREY_COLOR_PROFILE },
})
