import { put, select } from 'redux-saga/effects'
import { apiClient } from '@/api/client'
import type { Reply } from '@/api/endpoint'
import type { SessionMember } from '@/api/records'
import { TYPE_STUDENT } from '@/app/constants/codes'
import { isSameId } from '@/app/constants/utils'
import { NavigationService } from '@/app/stack/service'
import { actionTypes, type Side } from '../actionTypes'
import { requestFamily } from '../request'
import { roles, type Role } from '../roles'
import type { RootState } from '../slices'
import { onEvery } from '../tasks'
import type { LoginRequest, LoginType } from './auth'
import { forgetForms, gotoLastScreen, isSigningIn } from './goOn'
import { resetLastScreen } from './lastScreen'
import { untilForgotten } from './lostSession'

const calls: Partial<Record<LoginType, (request: LoginRequest) => Promise<Reply<SessionMember>>>> = {
  LOGIN_NORMAL: apiClient.login,
  LOGIN_FACEBOOK: apiClient.loginFacebook,
  SIGN_UP_FACEBOOK: apiClient.loginFacebook,
  LOGIN_APPLE: apiClient.loginApple,
  SIGN_UP_APPLE: apiClient.loginApple,
}

type SignInFamily =
  'AUTH_LOGIN_STUDENT' | 'AUTH_LOGIN_TEACHER' | 'AUTH_LOGIN_REGISTER_COURSE' | 'AUTH_LOGIN_REGISTER_COURSE_PRIVATE'

const signIn = (family: SignInFamily) =>
  requestFamily(
    'acts',
    family,
    async (request: LoginRequest, { signInBy }: { signInBy: LoginType }) => {
      await untilForgotten()
      return calls[signInBy]?.(request)
    },
    // Without a reply it can safely be tried again.
    { adds: ['type'], isForStrangers: true, unanswered: 'service_not_available' },
  )

export const loginStudent = signIn('AUTH_LOGIN_STUDENT')
export const loginTeacher = signIn('AUTH_LOGIN_TEACHER')
export const loginRegisterCourse = signIn('AUTH_LOGIN_REGISTER_COURSE')
export const loginRegisterCoursePrivate = signIn('AUTH_LOGIN_REGISTER_COURSE_PRIVATE')

export const autoLoginTeacher = (response: SessionMember) => ({ type: actionTypes.AUTH_LOGIN_TEACHER.AUTO, response })
export const setCurrentScreen = (response: Side) => ({ type: actionTypes.SET_CURRENT_SCREEN.SET, response })

/** One member with both accounts has one session: the fresh token goes into the other role's record too. */
function* copyToken({ name }: Role) {
  const { student, teacher }: RootState['auth'] = yield select((state: RootState) => state.auth)
  if (!student || !teacher || !isSameId(student.id, teacher.id)) return
  const { token } = { student, teacher }[name]
  const response = { student: { ...student, token }, teacher: { ...teacher, token } }
  yield put({ type: actionTypes.UPDATE_TOKEN_WHEN_SAME_ID.SUCCESS, response })
}

/** What follows once a new session's first page is open. */
export function* settleIn(role: Role) {
  forgetForms(role)
  yield* copyToken(role)
}

const signedIn = (role: Role) =>
  function* () {
    const { lastScreen }: RootState['saveLastScreen'] = yield select((state: RootState) => state.saveLastScreen)
    if (!isSigningIn(role)) return yield* settleIn(role)
    // Nobody returns to the sign-in.
    forgetForms(role)
    if (lastScreen && (lastScreen.type ?? TYPE_STUDENT) === role.type) {
      gotoLastScreen(lastScreen, role)
      yield put(resetLastScreen())
    } else NavigationService.replace(role.tabBar)
    yield* settleIn(role)
  }
const enrolling = () => settleIn(roles.student)

/** Only a sign-in that somebody asked for changes the side; the automatic one after a registration doesn't. */
const showSide = ({ side }: Role) =>
  function* ({ request }: { type: string; request?: unknown }) {
    if (request) yield put(setCurrentScreen(side))
  }

export const signInFollowUps = [
  onEvery(loginStudent.types.SUCCESS, signedIn(roles.student), loginStudent.fail),
  onEvery(loginTeacher.types.SUCCESS, signedIn(roles.teacher), loginTeacher.fail),
  onEvery(loginRegisterCourse.types.SUCCESS, enrolling, loginRegisterCourse.fail),
  onEvery(loginRegisterCoursePrivate.types.SUCCESS, enrolling, loginRegisterCoursePrivate.fail),
  onEvery(loginStudent.types.SUCCESS, showSide(roles.student)),
  onEvery(loginTeacher.types.SUCCESS, showSide(roles.teacher)),
]
