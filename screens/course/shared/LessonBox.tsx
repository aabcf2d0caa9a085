import type { ImageSourcePropType } from 'react-native'
import type { ClassLesson } from '@/api/records'
import { lessonLabel } from '@/app/rules/lessonLabel'
import { ChoiceBox } from '@/screens/shared/form/ChoiceBox'

type Props = {
  lesson: ClassLesson
  chosen: string
  onChoose: (lessonId: string) => void
  note?: string
  marks?: ImageSourcePropType[]
}

/** A lesson to choose. Pressed again it stays chosen. */
export function LessonBox({ lesson, chosen, onChoose, note, marks }: Props) {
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
