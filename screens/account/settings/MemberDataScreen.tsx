import type { StaticScreenProps } from '@react-navigation/native'
import type { MemberProfile } from '@/api/records'
import type { RoleCode } from '@/app/constants/codes'
import { useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/stack/routeNames'
import { useNavigation } from '@/app/stack/useNavigation'
import { useRole } from '@/state/roles'
import { MenuScreen } from './MenuScreen'

/** Leads to all that members can change about themselves. */
export function MemberDataScreen({ route }: StaticScreenProps<{ params: MemberProfile & { type: RoleCode } }>) {
  const t = useStrings()
  const { isStudent } = useRole()
  const navigation = useNavigation()
  const member = { params: route.params.params }
  const preferences = { text: t.my_preferences, onPress: () => navigation.navigate(SCREENS.EditFavour, member) }
  return (
    <MenuScreen
      title={t.edit_user_info}
      arrows
      rows={[
        { text: t.my_profile, onPress: () => navigation.navigate(SCREENS.EditProfile, member) },
        { text: t.edit_password, onPress: () => navigation.navigate(SCREENS.EditPassword, member) },
        ...(isStudent ? [preferences] : []),
      ]}
    />
  )
}
