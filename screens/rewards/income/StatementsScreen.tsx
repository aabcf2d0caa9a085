import { StyleSheet } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { statementDay } from '@/app/rules/moments'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { RefreshingList } from '@/screens/shared/page/RefreshingList'
import { ScreenFrame } from '@/screens/shared/page/ScreenFrame'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useSlice } from '@/state/useSlice'
import { getListStatement } from '@/tasks'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { paidText } from '../shared/amounts'

/** What a tutor has been paid. The statements that the phone holds are shown until the server has answered. */
export function StatementsScreen() {
  const t = useStrings()
  const navigation = useNavigation()
  const statements = useAnswer(getListStatement, {}, { held: useSlice('getListStatement').statements })
  return (
    <ScreenFrame title={t.paymentHistory}>
      <RefreshingList
        from={statements}
        style={styles.list}
        contentContainerStyle={styles.rows}
        row={statement => (
          <KVTouchable
            accessibilityRole="link"
            style={styles.row}
            onPress={() => navigation.navigate(SCREENS.PaymentHistoryDetailTeacher, { params: statement })}
          >
            <KVText size="medium-large" style={styles.text}>
              {statementDay(statement.date)}
            </KVText>
            <KVText size="medium-large" style={styles.text}>
              {paidText(statement.net_income)}
            </KVText>
          </KVTouchable>
        )}
      />
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  list: { backgroundColor: COLORS.GREY },
  rows: { gap: 5 },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 10,
    paddingVertical: 16,
    paddingHorizontal: 10,
    backgroundColor: COLORS.WHITE,
  },
  text: { fontWeight: 'bold', color: COLORS.BLUE },
})
