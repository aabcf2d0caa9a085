import { StyleSheet, View } from 'react-native'
import type { CourseDetail } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { lessonsToCome } from '@/screens/shared/coursePage/signUp'
import { useReveal } from '@/ui/KVScrollView'
import { useClock } from '@/ui/useClock'
import { LessonBox } from '../shared/LessonBox'

type Props = {
  course: CourseDetail
  chosen: string
  onChoose: (lessonId: string) => void
  /** Somebody signs up without one: the lessons come into view. */
  isAskedFor: boolean
}

/** The lessons of which a student takes one at a time. */
export function LessonChoice({ course, isAskedFor, ...choice }: Props) {
  const t = useStrings()
  const now = useClock()
  const lessons = lessonsToCome(course, now)
  const [place] = useReveal(isAskedFor)
  if (!lessons.length) return null
  return (
    <View ref={place} style={styles.section}>
      <SectionHeading text={t.choose_lesson_time} />
      {lessons.map(lesson => (
        <LessonBox key={lesson.class_lession_id} course={course} lesson={lesson} {...choice} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ section: { paddingTop: 15, gap: 5 } })
