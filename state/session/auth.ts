import type { BaseRequest, Reply } from '@/api/endpoint'
import type { MemberProfile, Referral, SessionMember, SignIn } from '@/api/records'
import { TYPE_AVATAR } from '@/app/constants/codes'
import { findAspectRatio } from '@/app/constants/pictures'
import { actionTypes, type Side } from '../actionTypes'
import { roles, type Role } from '../roles'
import { localSlice } from '../slice'

/** How somebody signs in; the sign-up kinds end in a sign-in. */
export const loginType = {
  LOGIN_NORMAL: 'LOGIN_NORMAL',
  LOGIN_FACEBOOK: 'LOGIN_FACEBOOK',
  LOGIN_APPLE: 'LOGIN_APPLE',
  SIGN_UP_NORMAL: 'SIGN_UP_NORMAL',
  SIGN_UP_FACEBOOK: 'SIGN_UP_FACEBOOK',
  SIGN_UP_APPLE: 'SIGN_UP_APPLE',
} as const
export type LoginType = keyof typeof loginType

/** What a sign-out leaves behind: the server's reply or a failure text. */
export type SignOutResult = Reply | string
export type SignOutRequest = BaseRequest & Referral

const noLoading = {
  loginStudentLoading: false,
  loginTeacherLoading: false,
  logoutStudentLoading: false,
  logoutTeacherLoading: false,
  loginRegisterCourseLoading: false,
  loginRegisterCoursePrivateLoading: false,
}
const nobody = {
  student: '' as SessionMember | '',
  teacher: '' as SessionMember | '',
  idStudent: '',
  idTeacher: '',
  /** Whose session was lost: mostly the same person comes back. */
  lostStudent: '',
  lostTeacher: '',
  currentSession: '' as Side | '',
  cause: '',
  ...noLoading,
  logoutReferralResultStudent: '' as SignOutResult,
  logoutReferralResultTeacher: '' as SignOutResult,
}
export type Auth = typeof nobody

type Carries<Response> = { response: Response }
const as = ({ name, memberId, lostId }: Role, member: SessionMember | '') => ({
  [name]: member,
  [memberId]: member ? String(member.id) : '',
  [lostId]: '',
})
/** Gone without a sign-out of one's own: the member may come back. */
const lost = (role: Role, { [role.memberId]: id, [role.lostId]: before }: Auth) => ({
  ...as(role, ''),
  [role.lostId]: id || before,
})
const withoutToken = (member: SessionMember | '') => member && { ...member, token: '' }

/** The actions of one kind of sign-in: its types, its own spinner and the user that it brings. */
const signIn = (
  types: { REQUEST: string; SUCCESS: string; FAILURE: string },
  loading: keyof typeof noLoading,
  role: Role,
) => ({
  [types.REQUEST]: () => ({ [loading]: true, cause: '' }),
  [types.SUCCESS]: ({ response }: Carries<SessionMember | ''>) => ({ [loading]: false, ...as(role, response) }),
  [types.FAILURE]: ({ response }: Carries<string>) => ({ [loading]: false, cause: response }),
})

type SignOutEnd = { request?: { token?: string; is_redirect?: true } }
/** The ends of a sign-out. A slow one takes nobody with it who has signed in since. A friend's link signs out unasked. */
function signOut(
  types: { SUCCESS: string; FAILURE: string },
  loading: keyof typeof noLoading,
  result: 'logoutReferralResultStudent' | 'logoutReferralResultTeacher',
  role: Role,
) {
  const end = ({ request }: SignOutEnd, state: Auth) => {
    const { [role.name]: member } = state
    const hasComeSince = !!request && !!member && member.token !== request.token
    const left = request?.is_redirect ? lost(role, state) : as(role, '')
    return { [loading]: false, ...(!hasComeSince && left) }
  }
  return {
    [types.SUCCESS]: (ended: Carries<SignOutResult> & SignOutEnd, state: Auth) => ({
      ...end(ended, state),
      [result]: ended.response,
    }),
    [types.FAILURE]: end,
  }
}

/** The member may have changed the picture and the contacts since the sign-in, or on another phone. */
const fromProfile =
  ({ name }: Role) =>
  ({ response: profile }: Carries<MemberProfile | undefined>, { [name]: member }: Auth) => {
    if (!member) return {}
    const { first_name, last_name, phone, email, gender, dob } = { ...member, ...profile?.MemberRole?.[0] }
    const image = findAspectRatio(profile?.MemberImage, TYPE_AVATAR)
    return { [name]: { ...member, first_name, last_name, phone, email, gender, dob, image } }
  }

const { student, teacher } = roles
const { AUTH_LOGIN_STUDENT, AUTH_LOGIN_TEACHER, AUTH_LOGOUT_STUDENT, AUTH_LOGOUT_TEACHER } = actionTypes

export const auth = localSlice<Auth>(
  nobody,
  {
    ...signIn(AUTH_LOGIN_STUDENT, 'loginStudentLoading', student),
    ...signIn(AUTH_LOGIN_TEACHER, 'loginTeacherLoading', teacher),
    ...signIn(actionTypes.AUTH_LOGIN_REGISTER_COURSE, 'loginRegisterCourseLoading', student),
    ...signIn(actionTypes.AUTH_LOGIN_REGISTER_COURSE_PRIVATE, 'loginRegisterCoursePrivateLoading', student),
    [AUTH_LOGIN_TEACHER.AUTO]: ({ response }: Carries<SessionMember | ''>) => ({
      loginTeacherLoading: false,
      ...as(teacher, response),
    }),
    [AUTH_LOGOUT_STUDENT.REQUEST]: () => ({ logoutStudentLoading: true, cause: '' }),
    [AUTH_LOGOUT_TEACHER.REQUEST]: () => ({ logoutTeacherLoading: true }),
    ...signOut(AUTH_LOGOUT_STUDENT, 'logoutStudentLoading', 'logoutReferralResultStudent', student),
    ...signOut(AUTH_LOGOUT_TEACHER, 'logoutTeacherLoading', 'logoutReferralResultTeacher', teacher),
    [actionTypes.AUTH_STUDENT_CLEAR.CLEAR]: (_: unknown, state: Auth) => lost(student, state),
    [actionTypes.AUTH_TEACHER_CLEAR.CLEAR]: (_: unknown, state: Auth) => lost(teacher, state),
    [actionTypes.AUTH_UPDATE.STUDENT]: ({ response }: Carries<SessionMember>) => ({ student: response }),
    [actionTypes.AUTH_UPDATE.TEACHER]: ({ response }: Carries<SessionMember>) => ({ teacher: response }),
    [actionTypes.GET_PROFILE_STUDENT.SUCCESS]: fromProfile(student),
    [actionTypes.GET_PROFILE_TEACHER.SUCCESS]: fromProfile(teacher),
    [actionTypes.UPDATE_TOKEN_WHEN_SAME_ID.SUCCESS]: ({ response }: Carries<Pick<Auth, 'student' | 'teacher'>>) =>
      response,
    [actionTypes.AUTH_CLEAR_TOKEN.STUDENT]: (_: unknown, { student }: Auth) => ({ student: withoutToken(student) }),
    [actionTypes.AUTH_CLEAR_TOKEN.TEACHER]: (_: unknown, { teacher }: Auth) => ({ teacher: withoutToken(teacher) }),
    [actionTypes.SET_CURRENT_SCREEN.SET]: ({ response }: Carries<Side>) => ({ currentSession: response }),
    [actionTypes.HIDE_LOADING.REQUEST]: () => noLoading,
  },
  { owner: 'phone', persisted: true },
)

export type LoginRequest = BaseRequest & SignIn
