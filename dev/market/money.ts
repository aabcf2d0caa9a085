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

type PaidFee = { teacherId: string; courseId: string; created: Date; name: string; price: number }
/** What tutors have got: a statement for each of their courses that are over. */
export const createStatements = (fees: PaidFee[]): Statement[] =>
  [...new Set(fees.map(({ courseId }) => courseId))].map((courseId, position) => {
    const paid = fees.filter(fee => fee.courseId === courseId)
    const [{ teacherId, created }] = paid
    const month = dayjs(created).endOf('month')
    return {
      id: String(position + 1),
      teacherId,
      code: `ST${month.format('YYMM')}-${teacherId}`,
      created: month.toDate(),
      bonus: 100,
      refund: 0,
      lines: [{ created, courseId, students: paid.map(({ name, price }) => ({ name, price })) }],
    }
  })
