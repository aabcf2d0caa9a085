import type { EnrolTransaction, Refund } from '@/api/records'
import { ENG } from '@/app/constants/codes'
import { useLanguage, useStrings } from '@/app/i18n'
import { useSlice } from '@/state/useSlice'
import { getStudentCancelList } from '@/tasks/classes'
import { getListTransactionHistoryEnrolCourseFail, getListTransactionHistoryEnrolCourseSuccess } from '@/tasks/money'
import { paidText } from '../shared/amounts'
import { TabbedLists } from '../shared/TabbedLists'
import { useList } from '../shared/useList'
import { HistoryCard } from './HistoryCard'
import { HistoryList } from './HistoryList'
import { refundLines } from './refundLines'

/** What a student has paid for courses, and what came back. */
export function PaymentsScreen() {
  const t = useStrings()
  const lang = useLanguage()
  const succeeded = useSlice('getListTransactionHistoryEnrolCourseSuccess')
  const failed = useSlice('getListTransactionHistoryEnrolCourseFail')
  const refunds = useSlice('getStudentCancelList')

  const paid = useList(getListTransactionHistoryEnrolCourseSuccess, { status: '1' }, succeeded.enrolCoursesSuccess)
  const unpaid = useList(getListTransactionHistoryEnrolCourseFail, { status: '0' }, failed.enrolCoursesFail)
  const returned = useList(getStudentCancelList, {}, refunds.studentCancelList)

  return (
    <TabbedLists
      title={t.transactionHistory}
      tabWidth={lang === ENG ? 145 : undefined}
      loading={[succeeded, failed, refunds].some(({ loading }) => loading)}
      tabs={[
        { title: t.paidSucceed, reload: paid.reload, page: <PaymentList {...paid} outcome={t.paid} /> },
        { title: t.paidFailed, reload: unpaid.reload, page: <PaymentList {...unpaid} outcome={t.paidFailed} /> },
        { title: t.refund_record, reload: returned.reload, page: <RefundList {...returned} /> },
      ]}
    />
  )
}

type ListProps<Row> = { rows: readonly Row[] | undefined; reload: () => void }

const PaymentList = ({ outcome, ...list }: ListProps<EnrolTransaction> & { outcome: string }) => (
  <HistoryList
    {...list}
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

function RefundList(list: ListProps<Refund>) {
  const t = useStrings()
  return (
    <HistoryList
      {...list}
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
