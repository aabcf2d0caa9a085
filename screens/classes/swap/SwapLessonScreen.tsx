import type { StaticScreenProps } from '@react-navigation/native'
import { useStrings } from '@/app/i18n'
import type { OwnLessonToSwap } from '@/screens/shared/lessonSwap'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { Waiting } from '@/screens/shared/page/Waiting'
import { lessonSearch } from '@/tasks'
import { AnyLesson } from './AnyLesson'
import { OneLesson } from './OneLesson'

/** A student takes another lesson of a course in place of an own one: the one that was pressed, or any of all courses. */
export function SwapLessonScreen({ route }: StaticScreenProps<{ params: OwnLessonToSwap }>) {
  const { params: lesson } = route.params
  const { course_id = '', course_class_id = '', class_lession_id = '' } = lesson.isSearchAllCourse ? {} : lesson
  const t = useStrings()
  const found = useAnswer(lessonSearch, { course_id, course_class_id, class_lession_id, swap_lesson: '1' })
  const { answer } = found
  return (
    // The search takes its time: until it has ended the way back is free.
    <ScreenFrame title={t.swap} from={answer ? found : { ...found, loading: false }}>
      {!answer ? (
        <Waiting />
      ) : lesson.isSearchAllCourse ? (
        <AnyLesson courses={answer} />
      ) : (
        <OneLesson lesson={lesson} found={answer[0]?.ClassLession ?? []} />
      )}
    </ScreenFrame>
  )
}
