import { useDispatch, useStore } from 'react-redux'
import { shareLink, SUPPORT_WHATSAPP } from '@/app/constants/config'
import { strings, useStrings } from '@/app/i18n'
import { SCREENS } from '@/app/navigation/routeNames'
import { NavigationService } from '@/app/navigation/service'
import { useNavigation } from '@/app/navigation/useNavigation'
import { copyText } from '@/app/platform/clipboard'
import { showDialog } from '@/app/platform/dialog'
import { facebook } from '@/app/platform/facebook'
import { links } from '@/app/platform/links'
import { shareSheet } from '@/app/platform/share'
import { useBaseRequest } from '@/state/baseRequest'
import { roles, useRole } from '@/state/roles'
import { saveLastScreen } from '@/state/session/lastScreen'
import { setCurrentScreen } from '@/state/session/signIn'
import { logOutStudent, logOutTeacher } from '@/state/session/signOut'
import type { RootState } from '@/state/slices'
import { useRequest } from '@/state/useRequest'
import { useProfile } from './useProfile'

const tellCopied = () => showDialog('', strings.copied_to_clipboard, [{ text: strings.ok }])
export const copyCode = (code: string) => copyText(code).then(tellCopied, console.log)

/** Hands the member's referral link to another app; without a code there is nothing to share. */
export function useReferralShare() {
  const t = useStrings()
  const kind = ({ student: 'referralCodeStudent', teacher: 'referralCodeTeacher' } as const)[useRole().name]
  const code = useProfile().member?.referral_code
  return async () => {
    if (!code) return
    const message = `${t.referral_to_your_friends} (${t.referral_code}: ${code})`
    const outcome = await shareSheet({ title: t.referral_code, message, url: shareLink(kind, code) }).catch(console.log)
    if (outcome === 'copied') tellCopied()
  }
}

export const openSupportChat = () =>
  links.open(`https://api.whatsapp.com/send?phone=${SUPPORT_WHATSAPP}&text=&app_absent=0`).catch(console.log)

/** To the member's other account, or to its sign-in. */
export function useSwitchSide() {
  const other = roles[useRole().other]
  const dispatch = useDispatch()
  const store = useStore<RootState>()
  const navigation = useNavigation()
  return () => {
    dispatch(setCurrentScreen(other.side))
    if (store.getState().auth[other.name]) navigation.replace(other.tabBar)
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
  const base = useBaseRequest()
  const leave = useRequest(logOut, {
    success() {
      NavigationService.reset(next)
      dispatch(saveLastScreen(returnToProfile[role.name]))
    },
  })
  return async () => {
    await facebook.logOut().catch(console.log)
    leave({ ...base(role.type), type: role.type })
  }
}
