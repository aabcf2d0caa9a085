import { useEffect, useState } from 'react'
import type { TermsKind } from '@/api/records'
import { useLanguage } from '@/app/i18n'
import { useRole } from '@/state/roles'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { getTermConditions } from '@/tasks'

/** Where in the app they are shown. */
const kinds = {
  registration: '1',
  courseCreation: '2',
  enrolment: '3',
  teacherSettings: '4',
  studentSettings: '5',
} as const satisfies Record<string, TermsKind>

export type Terms = { title: string; content: string }

const untilTheyCome: Terms[] = [
  { title: 'Terms And Conditions', content: 'Terms And Condition Content' },
  { title: 'Privacy Policy', content: 'privacy Policy Content' },
  { title: '', content: '' },
]

/** The terms and conditions, the privacy policy and, for an enrolment, the cancellation policy; asked for anew when the language changes. */
export function useTerms(place: keyof typeof kinds) {
  const kind = kinds[place]
  const language = useLanguage()
  const { token: device_token } = useSlice('getTokenFirebase')
  const { type } = useRole()
  const [terms, setTerms] = useState(untilTheyCome)
  const [ask] = useRequest(getTermConditions, {
    success: reply => setTerms(terms.map((held, position) => reply?.[position]?.TermConditionLanguage?.[0] ?? held)),
  })
  useEffect(() => ask({ language, device_token, kind }), [ask, language, device_token, kind, type])
  return terms
}
