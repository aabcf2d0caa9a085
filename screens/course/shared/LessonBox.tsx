import type { ImageSourcePropType } from 'react-native'
import type { ClassLesson } from '@/api/records'
import { useStrings } from '@/app/i18n'
import { lessonLabel } from '@/app/rules/lessonLabel'
import { missingStudents } from '@/screens/shared/coursePage/shownCourse'
import { ChoiceBox } from '@/screens/shared/form/ChoiceBox'

type Props = {
  lesson: ClassLesson
  chosen: string
  onChoose: (lessonId: string) => void
  /** Says whether the lesson has enough students. */
  hasNote?: boolean
  marks?: ImageSourcePropType[]
}

/** A lesson to choose. Pressed again it stays chosen. */
export function LessonBox({ lesson, chosen, onChoose, hasNote = true, marks }: Props) {
  const t = useStrings()
  return (
    <ChoiceBox
      checked={lesson.class_lession_id === chosen}
      onPress={() => onChoose(lesson.class_lession_id)}
      text={lessonLabel(lesson)}
      note={hasNote ? `(${missingStudents(lesson, t) ?? t.onGoing})` : ''}
      marks={marks}
    />
  )
}
