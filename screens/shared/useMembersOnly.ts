import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { SCREENS, type ScreenName } from '@/app/navigation/routeNames'
import { NavigationService } from '@/app/navigation/service'
import { useNavigation } from '@/app/navigation/useNavigation'
import { useRole } from '@/state/roles'
import { saveLastScreen } from '@/state/session/lastScreen'
import { useSlice } from '@/state/useSlice'

/** For the student's tabs: a visitor is led to the sign-in and from there back to `screen`. True for a member. */
export function useMembersOnly(screen: ScreenName) {
  const role = useRole()
  const isMember = !!useSlice('auth')[role.name]
  const isFocused = useIsFocused()
  const navigation = useNavigation()
  const dispatch = useDispatch()
  useEffect(() => {
    // Asked anew: a tab that a sign-out has closed is still drawn while it slides away.
    if (isMember || !isFocused || !navigation.isFocused()) return
    dispatch(saveLastScreen({ screen }))
    // Going back from the sign-in leads to the home tab, not here again.
    NavigationService.navigateDeep([{ routeName: SCREENS.HomeStudent }, { routeName: role.signIn }])
  }, [isMember, isFocused, navigation, dispatch, screen, role])
  return isMember
}
