import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { IncomeLine, Numeric } from '@/api/records'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { KVText } from '@/ui/KVText'
import { testIdProps } from '@/ui/testIdProps'
import { paidText } from '../shared/amounts'
import { IncomeLessonLine } from './IncomeLessonLine'
import { IncomeRow } from './IncomeRow'

type Props = {
  /** Missing from an odd reply, which may still tell the lessons. */
  summary?: { total: Numeric; about: string; fees: Numeric; commission: Numeric }
  lessons?: readonly IncomeLine[]
  /** What follows from fees and commission. */
  children: ReactNode
}

/** How a tutor's income comes about: what lessons have brought in, and what is taken off or added. */
export function IncomeBreakdown({ summary, lessons, children }: Props) {
  const t = useStrings()
  return (
    <View style={styles.page}>
      {summary && (
        <>
          <View style={styles.total}>
            <KVText size="xx-large" style={[styles.figure, styles.bold]} {...testIdProps('txtTotal')}>
              {paidText(summary.total)}
            </KVText>
            <KVText size="medium" style={[styles.bold, styles.about]}>
              {summary.about}
            </KVText>
          </View>
          <KVText size="large" style={styles.heading}>
            {t.income_detail}
          </KVText>
          <IncomeRow bold label={t.total_course_fee} amount={summary.fees} />
        </>
      )}
      {lessons && (
        <View style={styles.lessons}>
          <KVText size="medium" style={styles.heading}>
            {t.all_lessons}
          </KVText>
          {lessons.map((line, position) => (
            <IncomeLessonLine key={position} line={line} />
          ))}
        </View>
      )}
      {summary && (
        <>
          <IncomeRow label={t.commission_charge} amount={summary.commission} />
          <View style={styles.rule} />
          {children}
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { gap: 14, padding: 15 },
  total: { alignItems: 'center', gap: 6, paddingVertical: 10 },
  figure: { color: COLORS.GREY_COLOR_PROFILE },
  bold: { fontWeight: '800' },
  about: { textAlign: 'center' },
  heading: { fontWeight: '800', color: COLORS.BLUE },
  lessons: { gap: 12, padding: 10, borderWidth: 1, borderRadius: 8, borderColor: COLORS.GREY_DANK },
  rule: { height: 1, backgroundColor: COLORS.GREY_DANK },
})
