import dayjs from 'dayjs'
import { planPrice } from './catalogue'
import type { Plan, Statement } from './types'
import { dayAt } from './values'

type PlanRow = [
  teacherId: string,
  courseType: Plan['courseType'],
  maxLessons: number,
  daysAgo: number,
  details?: Partial<Plan>,
]
const plans: PlanRow[] = [
  ['101', '1', 12, 40, { courseId: '1' }],
  ['101', '2', 1, 35, { courseId: '2' }],
  ['101', '1', 12, 6],
  ['101', '4', 12, 5],
  ['101', '3', 1, 3, { paid: false }],
  ['102', '1', 12, 30, { courseId: '3' }],
  ['102', '4', 12, 30, { courseId: '4' }],
  ['102', '3', 1, 2],
  ['202', '4', 12, 20, { courseId: '10' }],
  ['202', '2', 1, 4],
]
export const createPlans = (): Plan[] =>
  plans.map(([teacherId, courseType, maxLessons, daysAgo, details], position) => ({
    id: String(301 + position),
    teacherId,
    courseType,
    maxLessons,
    price: planPrice(maxLessons),
    created: dayAt(-daysAgo, '11:05'),
    expiry: dayAt(90 - daysAgo, '23:59'),
    paid: true,
    ...details,
  }))

/** A fee that was paid out, of whom and for what. */
type PaidFee = { teacherId: string; courseId: string; created: Date; name: string; price: number }
/** For each tutor one a month. */
export function createStatements(fees: PaidFee[]): Statement[] {
  const statements: Statement[] = []
  for (const { teacherId, courseId, created, name, price } of fees) {
    const month = dayjs(created).endOf('month')
    const code = `ST${month.format('YYMM')}-${teacherId}`
    const known = statements.find(row => row.code === code)
    const statement = known ?? { id: code, teacherId, code, created: month.toDate(), bonus: 100, refund: 0, lines: [] }
    if (!known) statements.push(statement)
    const line = statement.lines.find(row => row.courseId === courseId)
    if (line) line.students.push({ name, price })
    else statement.lines.push({ created, courseId, students: [{ name, price }] })
  }
  return statements.sort((one, other) => +other.created - +one.created)
}
