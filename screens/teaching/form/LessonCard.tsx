import type { ReactNode } from 'react'
import type { LessonFields } from '@/api/records'
import { format } from '@/app/constants/utils'
import { useStrings } from '@/app/i18n'
import { FormRows } from '@/screens/shared/form/FormRows'
import type { Form } from '@/state/form'
import { CardFrame } from './CardFrame'
import { LessonTimes, type Times } from './LessonTimes'

type Props = {
  form: Form<LessonFields>
  position: number
  readOnly: boolean
  /** Asks how many students may swap the lesson, which can always be changed. */
  canSwap: boolean
  /** Follows the times as they are typed. */
  onTimes?: (times: Times) => void
  onRemove?: () => void
  children?: ReactNode
}

/** When one lesson is. */
export function LessonCard({ form, position, readOnly, canSwap, onTimes, onRemove, children }: Props) {
  const t = useStrings()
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
  return (
    <CardFrame title={format(t.lesson_number, position + 1)} position={position} onRemove={onRemove}>
      <FormRows form={form} rows={[day]} />
      <LessonTimes {...{ form, position, readOnly }} onChange={onTimes} />
      <FormRows form={form} rows={[canSwap && swaps]} />
      {children}
    </CardFrame>
  )
}
