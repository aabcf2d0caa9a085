import { ONE_LESSON } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { useFormValue } from '@/state/form'
import { KVButton } from '@/ui/KVButton'
import type { CourseFormParts } from './CourseFields'
import { emptyLesson, withNew } from './courseForm'
import { LessonCard } from './LessonCard'
import { isLocked } from './listing'

/** The lessons of a course. A class that is listed anew can have other lessons. */
export function LessonCards({ form, listing }: Omit<CourseFormParts, 'lists'>) {
  const t = useStrings()
  const ids = useFormValue(form, ({ list_lesson }) => list_lesson.map(({ id }) => id))
  const canSwap = useFormValue(form, ({ is_swap_class }) => is_swap_class === '1')
  const { course_type_id, params } = listing
  const isListedAnew = params.repost && !params.courseUpdate
  return (
    <>
      {ids.map((id, position) => (
        <LessonCard
          key={id}
          {...{ form, position, canSwap }}
          readOnly={isLocked(listing)}
          isModel={!position && course_type_id !== ONE_LESSON}
          canRemove={!!position && !!isListedAnew}
        />
      ))}
      {isListedAnew && (
        <KVButton
          text={t.add_new_lesson}
          testID="btnAddItem"
          onPress={() => form.change({ list_lesson: withNew(form.current().list_lesson, emptyLesson) })}
        />
      )}
    </>
  )
}
