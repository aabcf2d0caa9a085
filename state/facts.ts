import type { UnknownAction } from 'redux'
import type { Course } from '@/api/records'
import { isSameId } from '@/app/constants/utils'
import { isRecord, keepSame } from './keepSame'
import { listen } from './outcomes'

/** What the phone has learned of a course, such as a pressed heart. An action that carries it reaches whatever shows the course. */
export type Fact = Pick<Course, 'course_id'> & Partial<Course>

const isAbout = ({ course_id }: Fact, held: object) =>
  'is_faviour' in held && 'course_id' in held && isSameId(held.course_id, course_id)

/** Brings the course up to date wherever it stands in `held`; all else stays the very same. */
export const withFact = <Held>(held: Held, fact: Fact): Held => keepSame(held, corrected(held, fact) as Held)
function corrected(held: unknown, fact: Fact): unknown {
  if (Array.isArray(held)) return held.map(row => withFact(row, fact))
  if (!isRecord(held)) return held
  if (isAbout(fact, held)) return { ...held, ...fact }
  return Object.fromEntries(Object.entries(held).map(([name, value]) => [name, withFact(value, fact)]))
}

export const factOf = ({ fact }: UnknownAction) => fact as Fact | undefined

/** A reply knows nothing of what was learned while it was on its way. */
export async function withFactsSince<Reply>(reply: Promise<Reply>) {
  const learned: Fact[] = []
  const stop = listen(action => {
    const fact = factOf(action)
    if (fact) learned.push(fact)
  })
  try {
    const answer = await reply
    return learned.reduce((held, fact) => withFact(held, fact), answer)
  } finally {
    stop()
  }
}
