import type { ClassLesson } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { lessonLabel } from '@/app/constants/lessonLabel'
import { useStrings } from '@/app/i18n'
import { missingStudents } from '@/screens/shared/course/shownCourse'
import { KVSelectItem } from '@/ui/KVSelectItem'

type Props = {
  lesson: ClassLesson
  chosen: string
  onChoose: (lessonId: string) => void
  /** Says whether the lesson has enough students. */
  hasNote?: boolean
}

/** A lesson to choose. Pressed again it stays chosen. */
export function LessonBox({ lesson, chosen, onChoose, hasNote = true }: Props) {
  const t = useStrings()
  return (
    <KVSelectItem
      isItemBox
      isStudent
      borderWidth={1}
      borderRadius={5}
      borderCheckColor={COLORS.ORANGE}
      borderUnCheckColor={COLORS.GREY_DANK}
      checked={lesson.class_lession_id === chosen}
      onPress={() => onChoose(lesson.class_lession_id)}
      itemName={lessonLabel(lesson)}
      showMinPerClass={hasNote ? `(${missingStudents(lesson, t) ?? t.onGoing})` : ''}
      showMinPerClassColor={COLORS.ORANGE}
    />
  )
}
