import dayjs from 'dayjs'
import { StyleSheet, View } from 'react-native'
import type { ClassLesson, CourseDetail } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { SectionHeading } from '@/screens/shared/course/SectionHeading'
import { LessonBox } from '../shared/LessonBox'

const hasBegun = ({ start_date, start_time }: ClassLesson) => dayjs(`${start_date} ${start_time}`).isBefore(dayjs())

type Props = { course: CourseDetail; chosen: string; onChoose: (lessonId: string) => void }

/** The lessons of which a student takes one at a time. Nobody pays for one that has begun. */
export function LessonChoice({ course, ...choice }: Props) {
  const t = useStrings()
  return (
    <View style={styles.section}>
      <SectionHeading text={t.choose_lesson_time} />
      {course.CourseClass[0]?.ClassLession?.filter(lesson => !hasBegun(lesson)).map(lesson => (
        <LessonBox key={lesson.class_lession_id} lesson={lesson} {...choice} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ section: { paddingTop: 15 } })
