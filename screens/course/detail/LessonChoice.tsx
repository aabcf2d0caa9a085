import dayjs from 'dayjs'
import { StyleSheet, View } from 'react-native'
import type { CourseDetail, HeldLesson } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { lessonLabel } from '@/app/constants/lessonLabel'
import { useStrings } from '@/app/i18n'
import { SectionHeading } from '@/screens/shared/course/SectionHeading'
import { missingStudents } from '@/screens/shared/course/shownCourse'
import { KVSelectItem } from '@/ui/KVSelectItem'

const hasBegun = ({ start_date, start_time }: HeldLesson) => dayjs(`${start_date} ${start_time}`).isBefore(dayjs())

type Props = { course: CourseDetail; chosen: string; onChoose: (lessonId: string) => void }

/** The lessons of which a student takes one at a time. Nobody pays for one that has begun. */
export function LessonChoice({ course, chosen, onChoose }: Props) {
  const t = useStrings()
  const [first] = course.CourseClass
  return (
    <View style={styles.section}>
      <SectionHeading text={t.choose_lesson_time} />
      {first?.ClassLession?.filter(lesson => !hasBegun(lesson)).map(lesson => (
        <KVSelectItem
          key={lesson.class_lession_id}
          isItemBox
          isStudent
          addMarginTop
          borderWidth={1}
          borderRadius={5}
          borderCheckColor={COLORS.ORANGE}
          borderUnCheckColor={COLORS.GREY_DANK}
          checked={lesson.class_lession_id === chosen}
          onPress={() => onChoose(lesson.class_lession_id)}
          itemName={lessonLabel(lesson)}
          showMinPerClass={`(${missingStudents(lesson, t) ?? t.onGoing})`}
          showMinPerClassColor={COLORS.ORANGE}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ section: { paddingTop: 15 } })
