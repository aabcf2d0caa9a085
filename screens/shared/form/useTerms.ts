import type { TermsKind } from '@/api/records'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { getTermConditions } from '@/tasks'

export type Terms = { title: string; content: string }

const nothing: Terms = { title: '', content: '' }
const named: Terms[] = [
  { title: 'Terms And Conditions', content: 'Terms And Condition Content' },
  { title: 'Privacy Policy', content: 'privacy Policy Content' },
]

/** Where in the app they are shown, and what stands there until they come. */
const places = {
  registration: { kind: '1', held: named },
  verification: { kind: '1', held: [] },
  courseCreation: { kind: '2', held: named },
  enrolment: { kind: '3', held: [] },
  teacherSettings: { kind: '4', held: named },
  studentSettings: { kind: '5', held: named },
} satisfies Record<string, { kind: TermsKind; held: Terms[] }>

/** The terms and conditions, the privacy policy and, for an enrolment, the cancellation policy. */
export function useTerms(place: keyof typeof places) {
  const { kind, held }: { kind: TermsKind; held: Terms[] } = places[place]
  const { answer } = useAnswer(getTermConditions, { kind }, { quiet: true })
  return [0, 1, 2].map(position => answer?.[position]?.TermConditionLanguage?.[0] ?? held[position] ?? nothing)
}
