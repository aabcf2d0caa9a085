import { put, select } from 'redux-saga/effects'
import { apiClient } from '@/api/client'
import type { Reply } from '@/api/endpoint'
import type { SessionMember } from '@/api/records'
import { SCREENS } from '@/app/navigation/routeNames'
import { NavigationService } from '@/app/navigation/service'
import { actionTypes, STUDENT_SCREEN, TEACHER_SCREEN, type Side } from '../actionTypes'
import { requestFamily } from '../request'
import type { RootState } from '../slices'
import { onEvery } from '../tasks'
import type { LoginRequest, LoginType } from './auth'
import { gotoLastScreen } from './goOn'
import { resetLastScreen } from './lastScreen'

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
    family,
    async (request: LoginRequest, { type }: { type?: LoginType }) => type && calls[type]?.(request),
    {
      withoutSession: true,
    },
  )

export const loginStudent = signIn('AUTH_LOGIN_STUDENT')
export const loginTeacher = signIn('AUTH_LOGIN_TEACHER')
export const loginRegisterCourse = signIn('AUTH_LOGIN_REGISTER_COURSE')
export const loginRegisterCoursePrivate = signIn('AUTH_LOGIN_REGISTER_COURSE_PRIVATE')

export const loadingLoginStudent = () => ({ type: actionTypes.AUTH_LOGIN_STUDENT.LOADING })
export const loadingLoginTeacher = () => ({ type: actionTypes.AUTH_LOGIN_TEACHER.LOADING })
export const autoLoginTeacher = (response: SessionMember) => ({ type: actionTypes.AUTH_LOGIN_TEACHER.AUTO, response })
export const setCurrentScreen = (response: Side) => ({ type: actionTypes.SET_CURRENT_SCREEN.SET, response })

/** One member with both accounts has one session: the fresh token goes into the other role's record too. */
function* copyToken(from: 'student' | 'teacher') {
  const { student, teacher }: RootState['auth'] = yield select((state: RootState) => state.auth)
  if (!student || !teacher || student.id !== teacher.id) return
  const { token } = from === 'student' ? student : teacher
  const response = { student: { ...student, token }, teacher: { ...teacher, token } }
  yield put({ type: actionTypes.UPDATE_TOKEN_WHEN_SAME_ID.SUCCESS, response })
}

function* studentSignedIn() {
  const { lastScreen }: RootState['saveLastScreen'] = yield select((state: RootState) => state.saveLastScreen)
  if (lastScreen) {
    gotoLastScreen(lastScreen.screen, lastScreen.params)
    yield put(resetLastScreen())
  } else {
    NavigationService.navigate(SCREENS.StudentNavigator)
    yield* copyToken('student')
  }
}
function* teacherSignedIn() {
  NavigationService.navigate(SCREENS.TeacherNavigator)
  yield* copyToken('teacher')
}
const enrolling = () => copyToken('student')

/** Only a sign-in that somebody asked for changes the side; the automatic one after a registration doesn't. */
const showSide = (side: Side) =>
  function* ({ request }: { type: string; request?: unknown }) {
    if (request) yield put(setCurrentScreen(side))
  }

export const signInTasks = [
  loginStudent.task,
  loginTeacher.task,
  loginRegisterCourse.task,
  loginRegisterCoursePrivate.task,
  onEvery(loginStudent.types.SUCCESS, studentSignedIn, loginStudent.fail),
  onEvery(loginTeacher.types.SUCCESS, teacherSignedIn, loginTeacher.fail),
  onEvery(loginRegisterCourse.types.SUCCESS, enrolling, loginRegisterCourse.fail),
  onEvery(loginRegisterCoursePrivate.types.SUCCESS, enrolling, loginRegisterCoursePrivate.fail),
  onEvery(loginStudent.types.SUCCESS, showSide(STUDENT_SCREEN)),
  onEvery(loginTeacher.types.SUCCESS, showSide(TEACHER_SCREEN)),
]
