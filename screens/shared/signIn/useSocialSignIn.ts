import { useStore } from 'react-redux'
import { API_SUCCESS_AND_DONT_EXIST_FACEBOOK_ACCOUNT, API_SUCCESS_AND_NOT_EXIST_APPLE_ACCOUNT } from '@/api/codes'
import type { FacebookProfile, SignIn } from '@/api/records'
import { apple } from '@/app/platform/apple'
import { device } from '@/app/platform/device'
import { facebook } from '@/app/platform/facebook'
import { useNavigation } from '@/app/stack/useNavigation'
import { useWaiting } from '@/screens/shared/page/useWaiting'
import type { Role } from '@/state/roles'
import { loginType } from '@/state/session/auth'
import { loginStudent, loginTeacher } from '@/state/session/signIn'
import type { RootState } from '@/state/slices'
import { useQuestion } from '@/state/useQuestion'
import { useRequest } from '@/state/useRequest'
import { checkExistAppleAccount, checkExistFacebookAccount } from '@/tasks'
import { newTutor } from './newTutor'

export type SignInOperation = typeof loginStudent
/** What the host screen does when a sign-in has ended. */
export type SignInOutcome = { success?: () => void; failure?: (cause: string) => void }

/** The role's own sign-in, and what a new account is opened with where Apple doesn't tell. */
const sides: Record<Role['name'], { signIn: SignInOperation; newAccount: Partial<SignIn> }> = {
  student: {
    signIn: loginStudent,
    newAccount: { category_interest: '', district_interest: '', avatar_link: '', phone: '' },
  },
  teacher: {
    signIn: loginTeacher,
    newAccount: {
      ...newTutor,
      phone: '',
      avatar_link: '',
      teacher_type: '0',
    },
  },
}

async function facebookUser() {
  const { cancelled } = await facebook.logIn(['public_profile', 'email'])
  if (cancelled) return
  const accessToken = await facebook.token()
  return { ...(await facebook.me(accessToken)), accessToken }
}

const unknown = { email: '', first_name: '', last_name: '' }
/** Apple tells these only once for each user, and the account may not be opened at that press. */
const told: Record<string, typeof unknown> = {}
async function appleUser() {
  const { user, identityToken = '', email, fullName } = await apple.request()
  const before = told[user] ?? unknown
  told[user] = {
    email: email || before.email,
    first_name: fullName?.givenName || before.first_name,
    last_name: fullName?.familyName || before.last_name,
  }
  if ((await apple.state(user)) !== 'authorized') return
  return { apple_id: user, apple_token: identityToken, ...told[user] }
}
type AppleUser = NonNullable<Awaited<ReturnType<typeof appleUser>>>
/** A press that the user or the phone breaks off ends without a word. */
const orNobody = <User>(asked: Promise<User>) => asked.catch(() => undefined)

/**
 * Signs in with a Facebook or Apple account. Who has no account here goes on to the registration with Facebook, and
 * with Apple gets one at once.
 */
export function useSocialSignIn(role: Role, outcome: SignInOutcome, operation?: SignInOperation) {
  const navigation = useNavigation()
  const { getState } = useStore<RootState>()
  const side = sides[role.name]
  const identity = { type: role.type, device_type: device.typeCode }
  const tokenOf = (name: Role['name']) => {
    const member = getState().auth[name]
    return member && member.token
  }

  const askFacebook = useQuestion(checkExistFacebookAccount)
  const askApple = useQuestion(checkExistAppleAccount)
  const [wait, isAsking] = useWaiting()
  const [signIn, signingIn] = useRequest(operation ?? side.signIn, outcome)
  const [signUp, signingUp] = useRequest(side.signIn, outcome)

  async function enterWithFacebook(user: FacebookProfile) {
    const { accessToken, id, first_name, last_name, email, picture } = user
    const account = await askFacebook({ facebook_id: id }, { objInfo: user })
    if (!account) return
    const profile = { facebook_id: id, facebook_token: accessToken, first_name, last_name }
    if (account.status === API_SUCCESS_AND_DONT_EXIST_FACEBOOK_ACCOUNT) {
      const avatar_link = picture?.data?.url ?? ''
      const params = { type_sign_up: loginType.SIGN_UP_FACEBOOK, ...profile, email, avatar_link }
      return navigation.navigate(role.register, { params })
    }
    signIn({ ...identity, ...profile, token: tokenOf(role.name) }, { signInBy: loginType.LOGIN_FACEBOOK })
  }

  async function enterWithApple(user: AppleUser) {
    const { apple_id, apple_token } = user
    const account = await askApple({ apple_id })
    if (!account) return
    const isNew = account.status === API_SUCCESS_AND_NOT_EXIST_APPLE_ACCOUNT
    // Who is signed in on the other side keeps one account for both.
    const request = { ...identity, token: tokenOf(isNew ? role.other : role.name), apple_id, apple_token }
    if (isNew) signUp({ ...side.newAccount, ...user, ...request }, { signInBy: loginType.SIGN_UP_APPLE })
    else signIn({ ...request, first_name: '', last_name: '' }, { signInBy: loginType.LOGIN_APPLE })
  }

  return {
    isUnderWay: isAsking || signingIn || signingUp,
    async withFacebook() {
      const user = await orNobody(facebookUser())
      if (user) void wait(enterWithFacebook(user))
    },
    async withApple() {
      const user = await orNobody(appleUser())
      if (user) void wait(enterWithApple(user))
    },
  }
}
