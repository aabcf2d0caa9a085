import type { EnrolTransaction } from '@/api/records'
import { ENG, PaymentOutcome } from '@/app/constants/codes'
import { normalize, WINDOW_WIDTH } from '@/app/constants/layout'
import { useLanguage, useStrings } from '@/app/i18n'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { TabbedPages } from '@/screens/shared/page/TabbedPages'
import { type From, useAnswer } from '@/screens/shared/page/useAnswer'
import { useSlice } from '@/state/useSlice'
import {
  getListTransactionHistoryEnrolCourseFail,
  getListTransactionHistoryEnrolCourseSuccess,
  getStudentCancelList,
} from '@/tasks'
import { paidText } from '../shared/amounts'
import { HistoryCard } from './HistoryCard'
import { HistoryList } from './HistoryList'
import { refundLines } from './refundLines'

/** What a student has paid for courses, and what came back. */
export function PaymentsScreen() {
  const t = useStrings()
  const lang = useLanguage()
  return (
    <ScreenFrame title={t.transactionHistory}>
      <TabbedPages
        tabWidth={lang === ENG ? Math.max(normalize(15.4), WINDOW_WIDTH / 3) : undefined}
        tabs={[
          { title: t.paidSucceed, page: <Paid /> },
          { title: t.paidFailed, page: <Unpaid /> },
          { title: t.refund_record, page: <Refunds /> },
        ]}
      />
    </ScreenFrame>
  )
}

function Paid() {
  const { idStudent } = useSlice('auth')
  const { enrolCoursesSuccess: held } = useSlice('getListTransactionHistoryEnrolCourseSuccess')
  const asked = idStudent && { status: PaymentOutcome.PAID_SUCCESS }
  const payments = useAnswer(getListTransactionHistoryEnrolCourseSuccess, asked, { held })
  return <PaymentList from={payments} outcome={useStrings().paid} />
}
function Unpaid() {
  const { idStudent } = useSlice('auth')
  const { enrolCoursesFail: held } = useSlice('getListTransactionHistoryEnrolCourseFail')
  const asked = idStudent && { status: PaymentOutcome.PAID_FAIL }
  const payments = useAnswer(getListTransactionHistoryEnrolCourseFail, asked, { held })
  return <PaymentList from={payments} outcome={useStrings().paidFailed} />
}

const PaymentList = ({ outcome, from }: { outcome: string; from: From<EnrolTransaction[]> }) => (
  <HistoryList
    from={from}
    row={(payment, index) => (
      <HistoryCard
        index={index}
        title={payment.course_title}
        code={payment.code}
        method={payment.payment_method}
        moment={payment.date}
        amounts={[`${outcome} ${paidText(payment.price)}`]}
      />
    )}
  />
)

function Refunds() {
  const t = useStrings()
  const { idStudent } = useSlice('auth')
  const { studentCancelList: held } = useSlice('getStudentCancelList')
  return (
    <HistoryList
      from={useAnswer(getStudentCancelList, idStudent && {}, { held })}
      row={(refund, index) => (
        <HistoryCard
          index={index}
          title={refund.course_title}
          code={refund.class_code}
          moment={refund.action_time}
          amounts={refundLines(refund, t)}
        />
      )}
    />
  )
}
