import type { TermsKind } from '@/api/records'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getTermConditions } from '@/tasks'

/** Where in the app they are shown. */
const kinds = {
  registration: '1',
  verification: '1',
  courseCreation: '2',
  enrolment: '3',
  teacherSettings: '4',
  studentSettings: '5',
} as const satisfies Record<string, TermsKind>

export type Terms = { title: string; content: string }

const untilTheyCome: Terms[] = [
  { title: 'Terms And Conditions', content: 'Terms And Condition Content' },
  { title: 'Privacy Policy', content: 'privacy Policy Content' },
]
const nothing: Terms = { title: '', content: '' }

/** The terms and conditions, the privacy policy and, for an enrolment, the cancellation policy. */
export function useTerms(place: keyof typeof kinds) {
  const { answer } = useAnswer(getTermConditions, { kind: kinds[place] }, { quiet: true })
  const held = place === 'enrolment' || place === 'verification' ? [] : untilTheyCome
  return [0, 1, 2].map(position => answer?.[position]?.TermConditionLanguage?.[0] ?? held[position] ?? nothing)
}
