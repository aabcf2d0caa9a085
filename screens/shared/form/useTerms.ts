import type { TermsKind } from '@/api/records'
import {
  TC_CREATE_COURSE,
  TC_REGISTER_ACCOUNT,
  TC_REGISTER_COURSE,
  TC_STUDENT_SETTING,
  TC_TEACHER_SETTING,
} from '@/app/constants/codes'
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
  registration: { kind: TC_REGISTER_ACCOUNT, held: named },
  verification: { kind: TC_REGISTER_ACCOUNT, held: [] },
  courseCreation: { kind: TC_CREATE_COURSE, held: named },
  enrolment: { kind: TC_REGISTER_COURSE, held: [] },
  teacherSettings: { kind: TC_TEACHER_SETTING, held: named },
  studentSettings: { kind: TC_STUDENT_SETTING, held: named },
} satisfies Record<string, { kind: TermsKind; held: Terms[] }>

/** The terms and conditions, the privacy policy and, for an enrolment, the cancellation policy. */
export function useTerms(place: keyof typeof places) {
  const { kind, held }: { kind: TermsKind; held: Terms[] } = places[place]
  const { answer } = useAnswer(getTermConditions, { kind }, { quiet: true })
  return [0, 1, 2].map(position => answer?.[position]?.TermConditionLanguage?.[0] ?? held[position] ?? nothing)
}
