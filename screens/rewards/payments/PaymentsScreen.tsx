import type { EnrolTransaction } from '@/api/records'
import { ENG } from '@/app/constants/codes'
import { useLanguage, useStrings } from '@/app/i18n'
import { useSlice } from '@/state/useSlice'
import { getStudentCancelList } from '@/tasks/classes'
import { getListTransactionHistoryEnrolCourseFail, getListTransactionHistoryEnrolCourseSuccess } from '@/tasks/money'
import { paidText } from '../shared/amounts'
import { TabbedLists } from '../shared/TabbedLists'
import { useLoad } from '../shared/useLoad'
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

  const loadSucceeded = useLoad(getListTransactionHistoryEnrolCourseSuccess, { status: '1' })
  const loadFailed = useLoad(getListTransactionHistoryEnrolCourseFail, { status: '0' })
  const loadRefunds = useLoad(getStudentCancelList, {})

  return (
    <TabbedLists
      title={t.transactionHistory}
      tabWidth={lang === ENG ? 145 : undefined}
      loading={[succeeded, failed, refunds].some(({ loading }) => loading)}
      tabs={[
        {
          title: t.paidSucceed,
          load: loadSucceeded,
          page: (
            <PaymentList
              rows={succeeded.enrolCoursesSuccess}
              loading={succeeded.loading}
              reload={loadSucceeded}
              outcome={t.paid}
            />
          ),
        },
        {
          title: t.paidFailed,
          load: loadFailed,
          page: (
            <PaymentList
              rows={failed.enrolCoursesFail}
              loading={failed.loading}
              reload={loadFailed}
              outcome={t.paidFailed}
            />
          ),
        },
        {
          title: t.refund_record,
          load: loadRefunds,
          page: (
            <HistoryList
              rows={refunds.studentCancelList}
              loading={refunds.loading}
              reload={loadRefunds}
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
          ),
        },
      ]}
    />
  )
}

type ListProps = { rows: readonly EnrolTransaction[]; loading: boolean; reload: () => void; outcome: string }

const PaymentList = ({ outcome, ...list }: ListProps) => (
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
