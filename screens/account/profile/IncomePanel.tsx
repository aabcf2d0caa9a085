import { StyleSheet, View } from 'react-native'
import { ENG } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useLanguage, useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { fitText } from '@/ui/fitText'
import { KVButton } from '@/ui/KVButton'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { incomeText, paidShare } from './amounts'
import { ProgressRing } from './ProgressRing'
import { useProfile } from './useProfile'

/** What a teacher has earned: the ring fills as it is paid out. */
export function IncomePanel() {
  const t = useStrings()
  const size = useLanguage() === ENG ? 230 : 210
  const navigation = useNavigation()
  const { profile, isKnown } = useProfile()
  const { Member: income } = profile
  const text = (amount?: string | number) => (isKnown ? incomeText(amount) : '$')
  const waiting = text(income?.total_amount)
  const halves = [
    { label: t.teacher_profile_course_fee_earned, amount: text(income?.paid) },
    { label: t.teacher_profile_course_estimated, amount: text(income?.not_paid) },
  ]
  return (
    <View style={styles.panel}>
      <ProgressRing size={size} value={income ? paidShare(income) : 0}>
        <KVText size="small" style={styles.label}>
          {t.processing_profile}:
        </KVText>
        <KVTouchable testID="btnIncome" onPress={() => navigation.navigate(SCREENS.IncomeProcessingTeacher)}>
          <KVText numberOfLines={1} style={[styles.waiting, { fontSize: fitText(waiting, size - 70, 32) }]}>
            {waiting}
          </KVText>
        </KVTouchable>
        <KVButton
          testID="btnTransactions"
          height={34}
          customColorButton={COLORS.BLUE}
          child={
            <KVText size="small" style={styles.button}>
              {t.payment_history}
            </KVText>
          }
          onPress={() => navigation.navigate(SCREENS.PaymentHistoryTeacher)}
        />
      </ProgressRing>
      <View style={styles.halves}>
        {halves.map(({ label, amount }, position) => (
          <View key={label} style={[styles.half, position > 0 && styles.secondHalf]}>
            <KVText size="small" style={styles.label}>
              {label}
            </KVText>
            <KVText numberOfLines={1} style={[styles.amount, { fontSize: fitText(amount, 150, 24) }]}>
              {amount}
            </KVText>
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 20, paddingTop: 20, marginBottom: 5, backgroundColor: COLORS.WHITE },
  label: { textAlign: 'center', color: COLORS.GREY_COLOR_PROFILE },
  waiting: { marginVertical: 6, fontWeight: '700', color: COLORS.BLUE },
  button: { paddingHorizontal: 6, color: COLORS.WHITE },
  halves: { flexDirection: 'row', alignSelf: 'stretch', borderTopWidth: 1, borderColor: COLORS.BLUE },
  half: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    paddingVertical: 14,
    paddingHorizontal: 8,
  },
  secondHalf: { borderLeftWidth: 1, borderColor: COLORS.BLUE },
  amount: { fontWeight: '700', color: COLORS.BLUE },
})
