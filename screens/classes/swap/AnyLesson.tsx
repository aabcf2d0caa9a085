import { useState } from 'react'
import type { LessonSearchRow } from '@/api/records'
import { isSameId } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { SectionHeading } from '@/screens/shared/coursePage/SectionHeading'
import { KVEmptyView } from '@/ui/KVEmptyView'
import { Exchange } from './Exchange'
import { LessonPickers } from './LessonPickers'

/** The student first chooses a course and an own lesson of it. */
export function AnyLesson({ courses }: { courses: readonly LessonSearchRow[] }) {
  const t = useStrings()
  const [courseId, setCourseId] = useState('')
  const [ownId, setOwnId] = useState('')
  const course = courses.find(({ id }) => isSameId(id, courseId))
  const lessons = course?.ClassLession ?? []
  const ownLessons = lessons.filter(({ registered }) => registered)
  const own = ownLessons.find(({ id }) => isSameId(id, ownId))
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
    <Exchange given={given} candidates={lessons.filter(({ registered }) => !registered)}>
      <SectionHeading text={t.lesson_detail} />
      <LessonPickers
        course={{
          data: courses,
          chosen: courseId,
          placeholder: t.please_select_lesson,
          onChoose(id) {
            setCourseId(id)
            setOwnId('')
          },
        }}
        lesson={{
          data: ownLessons,
          chosen: ownId,
          placeholder: t.please_select_lesson_time,
          onChoose: setOwnId,
        }}
      />
    </Exchange>
  )
}
