import { StyleSheet, View } from 'react-native'
import type { DayLesson } from '@/api/records'
import { IMAGE_16_9 } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { lessonTimes } from '@/app/rules/lessonLabel'
import { DistrictName } from '@/screens/shared/DistrictName'
import { useRole } from '@/state/roles'
import { CoursePicture } from '@/ui/CoursePicture'
import { KVText } from '@/ui/KVText'

const edges = { student: '#FAE1D6', teacher: '#CCF5E5' }

export function DayLessonCard({ lesson }: { lesson: DayLesson }) {
  const { name, accent } = useRole()
  const edge = edges[name]
  return (
    <View style={[styles.card, { borderColor: edge, boxShadow: `0px 4px 4px ${edge}` }]}>
      <KVText size="medium" style={{ color: accent }}>
        {lesson.course_title}
      </KVText>
      <KVText size="medium" style={styles.grey}>
        {lesson.code}
      </KVText>
      <View style={styles.line}>
        <KVText size="medium" numberOfLines={1} style={[styles.times, { color: accent }]}>
          {lessonTimes(lesson)}
        </KVText>
        <DistrictName size="medium" pinSize={18} style={styles.grey}>
          {lesson.district_name}
        </DistrictName>
      </View>
      <CoursePicture images={lesson.image} type={IMAGE_16_9} style={styles.picture} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { gap: 6, padding: 8, borderRightWidth: 2, borderBottomWidth: 2, borderBottomRightRadius: 4 },
  grey: { color: COLORS.GREY_DANK },
  // A long place takes a line of its own.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
  times: { flexShrink: 0 },
  picture: { width: '100%', backgroundColor: COLORS.GREY },
})
