import { Image, StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { IC_CHECKED_BLUE_CREATE_COURSE } from '@/app/constants/images'
import { useStrings } from '@/app/i18n'
import { lessonDay, lessonTimes } from '@/app/rules/lessonLabel'
import { KVText } from '@/ui/KVText'
import { useClock } from '@/ui/useClock'
import { SectionHeading } from './SectionHeading'
import { firstClass, type ShownCourse } from './shownCourse'
import { lessonNote, type ShownLesson } from './signUp'

/** When the lessons take place, and which of them the student has been to. */
export function LessonTimes({ course }: { course: ShownCourse }) {
  const t = useStrings()
  return (
    <View style={styles.section}>
      <SectionHeading text={t.lesson_time} />
      {firstClass(course)?.ClassLession?.map(lesson => (
        <View key={lesson.class_lession_id} style={styles.row}>
          <KVText style={styles.day}>{lessonDay(lesson.start_date)}</KVText>
          <KVText style={styles.grey}>{lessonTimes(lesson)}</KVText>
          <Note course={course} lesson={lesson} />
          {lesson.is_checkin && <Image source={IC_CHECKED_BLUE_CREATE_COURSE} style={styles.tick} />}
        </View>
      ))}
    </View>
  )
}

function Note({ course, lesson }: { course: ShownCourse; lesson: ShownLesson }) {
  const t = useStrings()
  const note = useClock(now => lessonNote(course, lesson, t, now))
  return !!note && <KVText style={[styles.grey, styles.note]}>{note}</KVText>
}

const styles = StyleSheet.create({
  section: { paddingTop: 15, gap: 5 },
  // As high as its tick, so that lessons stand evenly.
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 20, paddingHorizontal: 15 },
  grey: { color: COLORS.GREY_DANK },
  day: { width: '36%', color: COLORS.GREY_DANK },
  note: { flex: 1, textAlign: 'right' },
  tick: { width: 20, height: 20, marginLeft: 'auto' },
})
