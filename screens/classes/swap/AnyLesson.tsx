import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { LessonSearchRow } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { SectionHeading } from '@/screens/shared/course/SectionHeading'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { SelectPicker } from '@/ui/SelectPicker'
import { Exchange } from './Exchange'

type Entry = { label?: string; value?: string }
const options = (rows: readonly Entry[]) => rows.map(({ label = '', value = '' }) => ({ label, value }))

/** The student first chooses a course and an own lesson of it. */
export function AnyLesson({ courses }: { courses: readonly LessonSearchRow[] }) {
  const t = useStrings()
  const [courseId, setCourseId] = useState('')
  const [ownId, setOwnId] = useState('')
  const course = courses.find(({ id }) => id === courseId)
  const lessons = course?.ClassLession ?? []
  const own = lessons.find(({ id }) => id === ownId)
  if (!courses.length) return <KVEmptyView />

  const given = course &&
    own && {
      class_lession_id: own.id,
      course_title: course.name ?? '',
      course_img_path: course.CourseImage?.[0]?.path ?? '',
      course_class_code: course.CourseClass?.code ?? '',
      start_time: own.start_time,
      end_time: own.end_time,
    }
  return (
    <Exchange given={given} candidates={lessons.filter(lesson => lesson !== own)}>
      <SectionHeading text={t.lesson_detail} />
      <View style={styles.pickers}>
        <SelectPicker
          isStudent
          showBorder
          addPaddingLeft
          testID="sltCourse"
          accessibilityLabel={t.course}
          placeholder={t.please_select_lesson}
          data={options(courses)}
          initValue={courseId}
          onValueChange={id => {
            setCourseId(id)
            setOwnId('')
          }}
        />
        <SelectPicker
          isStudent
          showBorder
          addPaddingLeft
          testID="sltLesson"
          accessibilityLabel={t.lesson_time}
          placeholder={t.please_select_lesson_time}
          data={options(lessons.filter(({ registered }) => registered))}
          initValue={ownId}
          onValueChange={setOwnId}
        />
      </View>
    </Exchange>
  )
}

const styles = StyleSheet.create({ pickers: { gap: 10, paddingHorizontal: 10 } })
