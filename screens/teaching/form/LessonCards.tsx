import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { LessonFields } from '@/api/records'
import { CourseTypeCode } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { itemOf, useFormValue } from '@/state/form'
import { Icon } from '@/ui/Icon'
import { KVButton } from '@/ui/KVButton'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import type { CourseFormParts } from './CourseFields'
import { emptyLesson, withNew } from './courseForm'
import { LessonCard } from './LessonCard'
import { isLocked } from './listing'

const ONE_LESSON = CourseTypeCode.REGULAR_COURSE_ENROL_SINGLE_LESSON_ONE_TIMES_LOTS

/** The lessons of a course. The first one's times can count for all; a class that is listed anew can have other lessons. */
export function LessonCards({ form, listing }: Omit<CourseFormParts, 'lists'>) {
  const t = useStrings()
  const ids = useFormValue(form, ({ list_lesson }) => list_lesson.map(({ id }) => id))
  const canSwap = useFormValue(form, ({ is_swap_class }) => is_swap_class === '1')
  const [toAll, setToAll] = useState(true)
  const { type, params } = listing
  const readOnly = isLocked(listing)
  const isListedAnew = params.repost && !params.courseUpdate

  const change = (changed: (lessons: LessonFields[]) => LessonFields[]) =>
    form.change({ list_lesson: changed(form.current().list_lesson) })

  const [first, ...others] = ids
  const tick = type !== ONE_LESSON && (
    <KVTouchable
      accessibilityRole="checkbox"
      aria-checked={toAll}
      disabled={readOnly}
      testID="chkApplyAll"
      onPress={() => setToAll(!toAll)}
      style={styles.tick}
    >
      <Icon name={toAll ? 'square-check' : 'square'} size={24} color={readOnly ? COLORS.GREY_CHAT : COLORS.GREEN} />
      <KVText style={styles.text}>{t.apply_all_lesson}</KVText>
    </KVTouchable>
  )
  const lesson = (position: number) => ({ form: itemOf(form, 'list_lesson', position), position, readOnly, canSwap })
  return (
    <>
      {first && (
        <LessonCard
          key={first}
          {...lesson(0)}
          onTimes={times => tick && toAll && change(lessons => lessons.map(row => ({ ...row, ...times })))}
        >
          {tick}
        </LessonCard>
      )}
      {others.map((id, at) => (
        <LessonCard
          key={id}
          {...lesson(at + 1)}
          onRemove={isListedAnew ? () => change(lessons => lessons.filter(row => row.id !== id)) : undefined}
        />
      ))}
      {isListedAnew && (
        <KVButton
          text={t.add_new_lesson}
          testID="btnAddItem"
          onPress={() => change(lessons => withNew(lessons, emptyLesson))}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  tick: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { color: COLORS.BLACK },
})
