import { useEffect, useEffectEvent, useSyncExternalStore } from 'react'
import { useDispatch } from 'react-redux'
import { NavigationService } from '@/app/stack/service'
import { useShown } from '@/app/stack/useIsShown'
import { useNavigation } from '@/app/stack/useNavigation'
import { useRole } from '@/state/roles'
import { saveLastScreen, type LastScreen } from '@/state/session/lastScreen'
import { clearUser } from '@/state/session/lostSession'
import { useOutcomes } from '@/state/useOutcomes'
import { useSlice } from '@/state/useSlice'

/** For a tab: a visitor is led to the sign-in, and from there on to `returnTo`. True for a member. */
export function useMembersOnly(returnTo: LastScreen | '') {
  const role = useRole()
  const isMember = !!useSlice('auth')[role.name]
  const { isShown, follow } = useShown()
  const isStranger = useSyncExternalStore(follow, () => !isMember && isShown())
  const navigation = useNavigation()
  const dispatch = useDispatch()
  const remember = () => dispatch(saveLastScreen(returnTo && { type: role.type, ...returnTo }))
  // A lost session leads to the sign-in before this page is drawn again.
  useOutcomes(({ type }) => type === clearUser[role.name]().type && isShown() && remember())

  const leave = useEffectEvent(() => {
    // Asked anew: a tab that a sign-out has closed is still drawn while it slides away.
    if (!navigation.isFocused()) return
    remember()
    // Going back from the sign-in leads to the home tab, not here again.
    NavigationService.navigateDeep([{ routeName: role.home }, { routeName: role.signIn }])
  })
  useEffect(() => {
    if (isStranger) leave()
  }, [isStranger])
  return isMember
}
