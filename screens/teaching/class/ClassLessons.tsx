import { StyleSheet, View } from 'react-native'
import type { TeacherClassDetail } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { DistrictName } from '@/screens/shared/DistrictName'
import { rosterLesson } from './openedClass'
import { TaughtLessonRow } from './TaughtLessonRow'

/** When the class takes place, venue by venue. */
export function ClassLessons({ detail }: { detail: TeacherClassDetail }) {
  const navigation = useNavigation()
  return detail.CourseClass.map(taught => (
    <View key={taught.id} style={styles.venue}>
      <DistrictName size="small" style={styles.district}>
        {taught.district}
      </DistrictName>
      {taught.class_lession.map(lesson => (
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
  district: { color: COLORS.GREY_COLOR_PROFILE },
})
