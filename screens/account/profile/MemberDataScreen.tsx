import type { StaticScreenProps } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import type { MemberProfile } from '@/api/records'
import type { RoleCode } from '@/app/constants/codes'
import { COLORS } from '@/app/constants/colors'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { useNavigation } from '@/app/navigation/useNavigation'
import { ScreenFrame } from '@/screens/shared/ScreenFrame'
import { useRole } from '@/state/roles'
import { Icon } from '@/ui/Icon'
import { KVText } from '@/ui/KVText'
import { KVTouchable } from '@/ui/KVTouchable'

/** Leads to all that members can change about themselves. */
export function MemberDataScreen({ route }: StaticScreenProps<{ params: MemberProfile & { type: RoleCode } }>) {
  const t = useStrings()
  const { isStudent } = useRole()
  const navigation = useNavigation()
  const member = { params: route.params.params }
  const rows = [
    { text: t.my_profile, open: () => navigation.navigate(SCREENS.EditProfile, member) },
    { text: t.edit_password, open: () => navigation.navigate(SCREENS.EditPassword, member) },
    ...(isStudent ? [{ text: t.my_preferences, open: () => navigation.navigate(SCREENS.EditFavour, member) }] : []),
  ]
  return (
    <ScreenFrame title={t.edit_user_info} scroll style={styles.page} contentStyle={styles.rows}>
      {rows.map(({ text, open }) => (
        <KVTouchable key={text} style={styles.row} onPress={open}>
          <KVText size="medium" style={styles.text}>
            {text}
          </KVText>
          <Icon name="forward" size={18} color={COLORS.GREY_DANK} />
        </KVTouchable>
      ))}
    </ScreenFrame>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.GREY },
  rows: { gap: 2 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 56,
    paddingHorizontal: 20,
    backgroundColor: COLORS.WHITE,
  },
  text: { flex: 1, color: COLORS.GREY_COLOR_PROFILE },
})
