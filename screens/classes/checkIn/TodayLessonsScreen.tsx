import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getDaysCourseClassStatus } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { useToday } from '@/ui/useClock'
import { ClassCard, ClassPicture } from '../lists/ClassCard'

/** The teacher's lessons of today, each leading to its roster. A new day begins without those of the last. */
export const TodayLessonsScreen = () => <TodayLessons key={useToday()} />

function TodayLessons() {
  const t = useStrings()
  const navigation = useNavigation()
  const lessons = useAnswer(getDaysCourseClassStatus, {})
  return (
    <ScreenFrame title={t.lesson_check_in} shadow={false} city>
      <RefreshingList
        from={lessons}
        style={styles.clear}
        ListHeaderComponent={lessons.answer?.length ? <SectionHeading text={t.today_schedule} /> : undefined}
        ListHeaderComponentStyle={styles.heading}
        row={(lesson, index) => (
          <ClassCard
            picture={<ClassPicture images={lesson.course_image} />}
            title={lesson.course_title}
            index={index}
            onPress={() => navigation.navigate(SCREENS.AllStudentOfClass, { params: lesson })}
          >
            <KVText size="medium">{lesson.display_time}</KVText>
            <View style={styles.label}>
              <KVText style={styles.labelText}>{t.check_in_days}</KVText>
            </View>
          </ClassCard>
        )}
      />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  clear: { backgroundColor: 'transparent' },
  heading: { marginVertical: 10 },
  label: { alignSelf: 'flex-end', padding: 8, borderRadius: 4, backgroundColor: COLORS.BLUE },
  labelText: { color: COLORS.WHITE },
})
