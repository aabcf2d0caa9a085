import type { IncomeLine } from '@/api/records'
import { COMMISSION, paymentMethods } from '../market/catalogue'
import type { Enrolment, Statement } from '../market/types'
import { dateText, momentText, text } from '../market/values'
import { byId } from '../market/world'
import { refuse, type Context, type Handlers } from './handler'

const credits = text('Kelvora credits', '蔚研班積分')
const methodName = ({ method }: Enrolment) => paymentMethods.find(({ id }) => id === method)?.name ?? credits

export const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)
const total = (lines: IncomeLine[]) => sum(lines.map(({ money }) => Number(money)))

const statementLines = ({ lines }: Statement, { world, say }: Context): IncomeLine[] =>
  lines.map(({ created, courseId, students }) => ({
    created: dateText(created),
    course_title: say(world.course(courseId).title),
    money: sum(students.map(({ price }) => price)),
    student_info: students,
  }))
/** What the marketplace keeps of tuition fees. */
export const commissionOf = (fees: number) => Math.round(fees * COMMISSION)

export function figures(statement: Statement, context: Context) {
  const fees = total(statementLines(statement, context))
  const commission = commissionOf(fees)
  const { bonus, refund, code } = statement
  return {
    statement_code: code,
    tuition_fee: fees,
    commission_charge: commission,
    total_income: fees - commission,
    bonus,
    refund,
    calculation_charge: 0,
    net_income: fees - commission + bonus - refund,
  }
}

/** What is left of a fee once lessons were called off. */
export const feeOf = ({ price, refunds }: Enrolment) => price - sum(refunds.map(({ amount }) => amount))
/** A fee that the teacher has still to get. */
export const isEarned = ({ status, price, isPaidOut }: Enrolment) =>
  (status === '3' || status === '7') && price > 0 && !isPaidOut

export const histories: Handlers = {
  getListTransactionHistoryEnrolCourse: ({ status }, { world, student, say }) =>
    world.enrolments
      .filter(row => row.studentId === student.id && row.method !== 'stamps' && row.status !== '2')
      .filter(row => (row.status === '0') === (status === '0'))
      .sort((one, other) => +other.created - +one.created)
      .map(row => ({
        course_title: say(world.courseOf(row).title),
        code: `PAY${row.id}`,
        payment_method: say(methodName(row)),
        date: momentText(row.created),
        price: row.price,
      })),

  getListStatement: (_, context) =>
    context.world.statements
      .filter(({ teacherId }) => teacherId === context.teacher.id)
      .map(row => ({ id: row.id, date: momentText(row.created), net_income: figures(row, context).net_income })),
  getDetailStatement({ statement_id: id }, context) {
    const statement = byId(context.world.statements, id)
    if (statement.teacherId !== context.teacher.id) refuse('This statement belongs to somebody else.')
    return {
      kelvoraPaidTeacherStatement: figures(statement, context),
      kelvoraPaidTeacherStatementDetail: statementLines(statement, context),
    }
  },
  /** What confirmed students have paid for classes that no statement holds yet. */
  getIncomeProcessing(_, { world, teacher, say }) {
    const lines = world.courses
      .filter(({ teacherId }) => teacherId === teacher.id)
      .flatMap(course => {
        const paid = world.enrolments.filter(row => isEarned(row) && world.courseOf(row) === course)
        const students = paid.map(row => ({ name: world.nameOf(row), price: feeOf(row) }))
        if (!paid.length) return []
        return {
          created: dateText(paid[0].created),
          course_title: say(course.title),
          money: sum(students.map(({ price }) => price)),
          student_info: students,
        }
      })
    if (!lines.length) return []
    const fees = total(lines)
    const commission = commissionOf(fees)
    return {
      kelvoraPaidTeacherProcessing: {
        estimated_income: fees - commission,
        total_course_fee: fees,
        commission_charge: commission,
        net_income: fees - commission,
      },
      kelvoraPaidTeacherProcessingDetail: lines,
    }
  },
  getPaymentHistory: () => [],
}
