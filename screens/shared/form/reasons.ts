import type { TextKey } from '@/app/i18n'

/** What a dialog asks a text for. */
export type Purpose = {
  title?: TextKey
  message: TextKey
  hint: TextKey
  submit: TextKey
  /** Answers an empty text; without it an empty text is fine. */
  refusal?: TextKey
  /** The refusal stands until there is a text, also when the dialog opens again. */
  staysRefused?: true
}
const reason = { message: 'please_enter_the_reason_for_canceling_the_course', hint: 'no_class_venue' } as const
export const purposes = {
  cancelClass: { ...reason, submit: 'submit', refusal: 'please_input_cancellation_reason' },
  /** A lesson, or one student's place. */
  callOff: {
    ...reason,
    title: 'are_you_sure_to_cancel_the_course',
    submit: 'determine',
    refusal: 'please_input_remark',
    staysRefused: true,
  },
  classNote: {
    title: 'remarks',
    message: 'student_cant_see_content',
    hint: 'remind_students_to_bring_class_supplies',
    submit: 'submit',
  },
} satisfies Record<string, Purpose>
