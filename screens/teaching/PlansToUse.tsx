import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { useAnswer } from '@/screens/shared/page/useAnswer'
import { useSlice } from '@/state/useSlice'
import { getListTeacherPurchasePlan } from '@/tasks'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'
import { testIdProps } from '@/ui/testIdProps'

/** Where the tab of unused plans stands among the tutor's classes. */
const PLANS = 2

/** How many listing plans still wait for their course, and the way to them. */
export function PlansToUse() {
  const t = useStrings()
  const navigation = useNavigation()
  const { idTeacher } = useSlice('auth')
  const { teacherPurchasePlan: held } = useSlice('getListTeacherPurchasePlan')
  const asked = idTeacher && ({ status: '1' } as const)
  const { answer: plans, isOld, cause } = useAnswer(getListTeacherPurchasePlan, asked, { held, quiet: true })
  return (
    <KVTouchable
      {...testIdProps('btnPurchasedCourse')}
      accessibilityRole="link"
      style={styles.row}
      onPress={() => navigation.push(SCREENS.CourseTeacher, { params: { initTabIndex: PLANS } })}
    >
      <Icon name="cart" size={25} color={COLORS.GREEN} />
      <View style={styles.underlined}>
        <KVText size="medium" style={styles.text}>
          {t.purchased_course}
        </KVText>
      </View>
      {/* One may have been added or used since. */}
      {plans && !(isOld && cause) && (
        <View style={styles.badge}>
          <KVText style={styles.count}>{plans.length}</KVText>
        </View>
      )}
    </KVTouchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10, minHeight: 44 },
  underlined: { borderBottomWidth: 2, borderColor: COLORS.GREEN },
  text: { color: COLORS.GREEN },
  badge: {
    minWidth: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 13,
    backgroundColor: COLORS.GREEN,
  },
  count: { fontWeight: 'bold', color: COLORS.WHITE },
})
