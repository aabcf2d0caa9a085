import type { ImageSourcePropType } from 'react-native'
import type { ClassLesson, CourseDetail } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { lessonLabel } from '@/app/rules/lessonLabel'
import { lessonNote } from '@/screens/shared/coursePage/signUp'
import { ChoiceBox } from '@/screens/shared/form/ChoiceBox'
import { useClock } from '@/ui/useClock'

type Props = {
  course: CourseDetail
  lesson: ClassLesson
  chosen: string
  onChoose: (lessonId: string) => void
  marks?: ImageSourcePropType[]
}

/** A lesson to choose. Pressed again it stays chosen. */
export function LessonBox({ course, lesson, chosen, onChoose, marks }: Props) {
  const t = useStrings()
  const note = useClock(now => lessonNote(course, lesson, t, now))
  return (
    <ChoiceBox
      checked={lesson.class_lession_id === chosen}
      onPress={() => onChoose(lesson.class_lession_id)}
      text={lessonLabel(lesson)}
      note={note && `(${note})`}
      marks={marks}
    />
  )
}
