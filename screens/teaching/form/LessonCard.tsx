import { memo, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { format } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { FormRows } from '@/screens/shared/form/FormRows'
import { itemOf, type Form } from '@/state/form'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { CardFrame } from './CardFrame'
import type { CourseForm } from './courseForm'
import { LessonHours, type Times } from './LessonHours'

type Props = {
  form: Form<CourseForm>
  position: number
  readOnly: boolean
  /** Asks how many students may swap the lesson, which can always be changed. */
  canSwap: boolean
  /** Its times can count for all lessons. */
  isModel: boolean
  canRemove: boolean
}

/** Times that were typed one by one aren't written over. */
const areAlike = ([first, ...others]: Times[]) =>
  others.every(({ start_time, end_time }) => start_time === first.start_time && end_time === first.end_time)

/** When one lesson is. */
export const LessonCard = memo(function LessonCard({ form, position, readOnly, canSwap, isModel, canRemove }: Props) {
  const t = useStrings()
  const lesson = useMemo(() => itemOf(form, 'list_lesson', position), [form, position])
  const [toAll, setToAll] = useState(() => isModel && areAlike(form.current().list_lesson))
  const day = {
    name: 'date_lesson',
    label: t.date,
    kind: 'date',
    formatDate: 'YYYY/MM/DD',
    placeholder: t.select,
    readOnly,
    testID: `sltDate_${position}`,
  } as const
  const swaps = {
    name: 'max_lesson_can_swap',
    label: t.swap_lesson_limited,
    kind: 'digits',
    testID: `swapLimited_${position}`,
  } as const
  const copy = (times: Times) =>
    form.change({ list_lesson: form.current().list_lesson.map(row => ({ ...row, ...times })) })
  const remove = () => form.change({ list_lesson: form.current().list_lesson.filter((_, at) => at !== position) })
  return (
    <CardFrame
      title={format(t.lesson_number, position + 1)}
      position={position}
      onRemove={canRemove ? remove : undefined}
    >
      <FormRows form={lesson} rows={[day]} />
      <LessonHours {...{ form: lesson, position, readOnly }} onChange={toAll ? copy : undefined} />
      <FormRows form={lesson} rows={[canSwap && swaps]} />
      {isModel && (
        <KVTouchable
          accessibilityRole="checkbox"
          aria-checked={toAll}
          disabled={readOnly}
          testID="chkApplyAll"
          onPress={() => setToAll(!toAll)}
          style={styles.tick}
        >
          <View style={!readOnly && styles.ground}>
            <Icon
              name={toAll ? 'square-check' : 'square'}
              size={24}
              color={readOnly ? COLORS.GREY_CHAT : COLORS.GREEN}
            />
          </View>
          <KVText style={styles.text}>{t.apply_all_lesson}</KVText>
        </KVTouchable>
      )}
    </CardFrame>
  )
})

const styles = StyleSheet.create({
  tick: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Green can't be told from the card.
  ground: { borderRadius: 4, backgroundColor: COLORS.WHITE },
  text: { color: COLORS.BLACK },
})
