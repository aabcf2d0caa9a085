import { useDispatch } from 'react-redux'
import { shareLink, SUPPORT_WHATSAPP } from '@/app/constants/config'
import { useStrings } from '@/app/i18n'
import { facebook } from '@/app/platform/facebook'
import { links } from '@/app/platform/links'
import { SCREENS } from '@/app/stack/routeNames'
import { NavigationService } from '@/app/stack/service'
import { useNavigation } from '@/app/stack/useNavigation'
import { roles, useRole } from '@/state/roles'
import { goHome } from '@/state/session/goOn'
import { saveLastScreen } from '@/state/session/lastScreen'
import { setCurrentScreen } from '@/state/session/signIn'
import { logOutStudent, logOutTeacher } from '@/state/session/signOut'
import { useRequest } from '@/state/useRequest'
import { useSlice } from '@/state/useSlice'
import { share } from '@/ui/share'
import { useProfile } from './useProfile'

/** Hands the member's referral link to another app; without a code there is nothing to share. */
export function useReferralShare() {
  const t = useStrings()
  const kind = ({ student: 'referralCodeStudent', teacher: 'referralCodeTeacher' } as const)[useRole().name]
  const code = useProfile().member?.referral_code
  return () => {
    if (!code) return
    const message = `${t.referral_to_your_friends} (${t.referral_code}: ${code})`
    void share({ title: t.referral_code, message, url: shareLink(kind, code) })
  }
}

export const openSupportChat = () =>
  links.open(`https://api.whatsapp.com/send?phone=${SUPPORT_WHATSAPP}&text=&app_absent=0`).catch(console.log)

/** To the member's other account, or to its sign-in. */
export function useSwitchSide() {
  const other = roles[useRole().other]
  const otherMember = useSlice('auth')[other.name]
  const dispatch = useDispatch()
  const navigation = useNavigation()
  return () => {
    dispatch(setCurrentScreen(other.side))
    if (otherMember) goHome(other, other.firstTab)
    else navigation.navigate(other.signIn)
  }
}

/** The next student sign-in comes back to the profile; a teacher's always opens it. */
export const returnToProfile = { student: { screen: SCREENS.ProfileStudent }, teacher: '' } as const

const signOuts = {
  student: { logOut: logOutStudent, next: SCREENS.StudentNavigator },
  teacher: { logOut: logOutTeacher, next: SCREENS.LoginTeacher },
} as const

export function useSignOut() {
  const role = useRole()
  const { logOut, next } = signOuts[role.name]
  const dispatch = useDispatch()
  const [leave, isLeaving] = useRequest(logOut, {
    success() {
      NavigationService.leaveSide(role.tabBar)
      NavigationService.reset(next)
      dispatch(saveLastScreen(returnToProfile[role.name]))
    },
  })
  const signOut = async () => {
    await facebook.logOut().catch(console.log)
    leave()
  }
  return [signOut, isLeaving] as const
}
