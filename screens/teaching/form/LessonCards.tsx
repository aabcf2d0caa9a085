import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { LessonFields } from '@/api/records'
import { CourseTypeCode } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { format } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { FormRows } from '@/screens/shared/FormRows'
import { itemOf, useFormValue } from '@/state/form'
import { Icon } from '@/ui/Icon'
import { KVButton } from '@/ui/KVButton'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { CardFrame } from './CardFrame'
import type { CourseFormParts } from './CourseFields'
import { emptyLesson, withNew } from './courseForm'
import { LessonTimes } from './LessonTimes'
import { isLocked } from './listing'

const ONE_LESSON = CourseTypeCode.REGULAR_COURSE_ENROL_SINGLE_LESSON_ONE_TIMES_LOTS

/** When the lessons of a course are. The first one's times can count for all. */
export function LessonCards({ form, listing }: Omit<CourseFormParts, 'lists'>) {
  const t = useStrings()
  const ids = useFormValue(form, ({ list_lesson }) => list_lesson.map(({ id }) => id))
  const canSwap = useFormValue(form, ({ is_swap_class }) => is_swap_class === '1')
  const [toAll, setToAll] = useState(true)
  const readOnly = isLocked(listing)
  const mayAdd = listing.params.repost && !listing.params.courseUpdate

  const change = (change: (lessons: LessonFields[]) => LessonFields[]) =>
    form.change({ list_lesson: change(form.current().list_lesson) })

  return (
    <>
      {ids.map((id, position) => {
        const isFirst = position === 0
        const hasTick = isFirst && listing.type !== ONE_LESSON
        const lesson = itemOf(form, 'list_lesson', position)
        return (
          <CardFrame
            key={id}
            title={format(t.lesson_number, position + 1)}
            position={position}
            onRemove={mayAdd && !isFirst ? () => change(lessons => lessons.filter(row => row.id !== id)) : undefined}
          >
            <FormRows
              form={lesson}
              rows={[
                {
                  name: 'date_lesson',
                  label: t.date,
                  kind: 'date',
                  formatDate: 'YYYY/MM/DD',
                  placeholder: t.select,
                  readOnly,
                  testID: `sltDate_${position}`,
                },
              ]}
            />
            <LessonTimes
              {...{ form: lesson, position, readOnly }}
              onChange={times => hasTick && toAll && change(lessons => lessons.map(row => ({ ...row, ...times })))}
            />
            {canSwap && (
              <FormRows
                form={lesson}
                rows={[
                  {
                    name: 'max_lesson_can_swap',
                    label: t.swap_lesson_limited,
                    kind: 'digits',
                    testID: `swapLimited_${position}`,
                  },
                ]}
              />
            )}
            {hasTick && (
              <KVTouchable
                accessibilityRole="checkbox"
                aria-checked={toAll}
                disabled={readOnly}
                testID="chkApplyAll"
                onPress={() => setToAll(!toAll)}
                style={styles.tick}
              >
                <Icon
                  name={toAll ? 'square-check' : 'square'}
                  size={24}
                  color={readOnly ? COLORS.GREY_CHAT : COLORS.GREEN}
                />
                <KVText style={styles.text}>{t.apply_all_lesson}</KVText>
              </KVTouchable>
            )}
          </CardFrame>
        )
      })}
      {mayAdd && (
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
