import { useStrings } from '@/app/i18n'
import { useFormValue, type Form } from '@/state/form'
import { KVInputField } from '@/ui/KVInputField'
import { testIdProps } from '@/ui/testIdProps'
import type { CourseForm } from './courseForm'

/** The plan has fixed it; lessons listed anew can be added and removed below. */
export function LessonCount({ form }: { form: Form<CourseForm> }) {
  const t = useStrings()
  const count = useFormValue(form, ({ list_lesson }) => list_lesson.length)
  return (
    <KVInputField {...testIdProps('txtNumOfClass')} title={t.noOfLesson} input={String(count)} disable haveBorder />
  )
}
