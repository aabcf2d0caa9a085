import dayjs from 'dayjs'
import type { Plan, Statement } from './types'
import { dayAt } from './values'

type PlanRow = [
  teacherId: string,
  courseType: Plan['courseType'],
  maxLessons: number,
  price: number,
  daysAgo: number,
  details?: Partial<Plan>,
]
const plans: PlanRow[] = [
  ['101', '1', 12, 180, 40, { courseId: '1' }],
  ['101', '2', 1, 150, 35, { courseId: '2' }],
  ['101', '1', 12, 180, 6],
  ['101', '4', 12, 220, 5],
  ['101', '3', 1, 70, 3, { paid: false }],
  ['102', '1', 12, 180, 30, { courseId: '3' }],
  ['102', '4', 12, 220, 30, { courseId: '4' }],
  ['102', '3', 1, 70, 2],
  ['202', '4', 12, 220, 20, { courseId: '10' }],
  ['202', '2', 1, 150, 4],
]
export const createPlans = (): Plan[] =>
  plans.map(([teacherId, courseType, maxLessons, price, daysAgo, details], position) => ({
    id: String(301 + position),
    teacherId,
    courseType,
    maxLessons,
    price,
    created: dayAt(-daysAgo, '11:05'),
    expiry: dayAt(90 - daysAgo, '23:59'),
    paid: true,
    ...details,
  }))

const students = ['Jason Yip', 'Mandy Tse', 'Oscar Fung', 'Chloe Ng', 'Ryan Kwok', 'Alex Wong']
type Income = [
  teacherId: string,
  monthsAgo: number,
  courses: [courseId: string, price: number, students: number][],
  bonus?: number,
  refund?: number,
]
const incomes: Income[] = [
  [
    '101',
    1,
    [
      ['1', 280, 5],
      ['11', 200, 4],
    ],
    100,
  ],
  [
    '101',
    2,
    [
      ['11', 200, 6],
      ['2', 450, 1],
    ],
    0,
    200,
  ],
  ['101', 3, [['11', 200, 5]]],
  ['102', 1, [['4', 150, 6]]],
  [
    '102',
    2,
    [
      ['4', 150, 4],
      ['7', 320, 3],
    ],
    50,
  ],
  ['202', 1, [['14', 140, 4]]],
]
export const createStatements = (): Statement[] =>
  incomes.map(([teacherId, monthsAgo, courses, bonus = 0, refund = 0], position) => {
    const month = dayjs().subtract(monthsAgo, 'month').endOf('month')
    return {
      id: String(position + 1),
      teacherId,
      code: `ST${month.format('YYMM')}-${teacherId}`,
      created: month.toDate(),
      bonus,
      refund,
      lines: courses.map(([courseId, price, count], line) => ({
        created: month.subtract(20 - 8 * line, 'day').toDate(),
        courseId,
        students: students.slice(0, count).map(name => ({ name, price })),
      })),
    }
  })
